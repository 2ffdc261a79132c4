namespace Kestrum.DeveloperUtilities;

/// <summary>For the program: what a restart leaves as it is.</summary>
public sealed class ConsoleInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<DebugConsole>();
        container.Bind<Cheats>();
        container.Bind<SavePresetsConsoleModule>();
    }
}
