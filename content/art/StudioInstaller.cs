namespace Content.Art;

public sealed class StudioInstaller : IInstaller
{
    public void Install(Container process) => process.Bind<Studio>().AtOnce();
}
