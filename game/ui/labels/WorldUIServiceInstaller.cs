namespace Kestrum.Features.WorldUI;

public sealed class WorldUIServiceInstaller(Template service, SceneObject under) : IInstaller
{
    public void Install(Container container) => container.BindCopy<IWorldUIService>(service, under);
}
