namespace Kestrum.DeveloperUtilities;

/// <summary>Brings the hidden entries for developers into a game that begins.</summary>
public sealed class DevTools(World world, DebugConsole console, DebugConsoleOptions options) : IInitializable
{
    public void Initialize()
    {
        console.AddOptionContainer(options);
        world.Lasting.Add(ConsolePanel.Build());
        world.Lasting.Add(FpsCounter.FpsDisplay.Build());
    }
}
