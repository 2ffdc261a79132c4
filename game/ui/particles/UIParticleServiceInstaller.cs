/*
 * Binds IUIParticleService to a copy of the given template under the given object.
 */
namespace GameCore.UI;

public sealed class UIParticleServiceInstaller(Template service, SceneObject under) : IInstaller
{
    public void Install(Container container) => container.BindCopy<IUIParticleService>(service, under);
}
