namespace Kestrum.DeveloperUtilities;

public sealed class DevToolsInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<DebugConsoleOptions>();
        container.Bind<DevTools>().Starting();
    }
}
