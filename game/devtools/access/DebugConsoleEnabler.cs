/*
 * Adds a tool button that opens and closes the developer console. It has no panel of its own, so
 * the inherited toggle only flips IsOpened.
 */
namespace Kestrum.DeveloperUtilities;

/// <summary>Opens the console where there is no F12.</summary>
internal sealed class DebugConsoleEnabler : BaseDeveloperTool
{
    private DebugConsole _console = null!;

    public static Template Template { get; } = TemplateOf("ConsoleTool", "Console", place: 2, () => new DebugConsoleEnabler());

    public override void TogglePanel()
    {
        base.TogglePanel();
        // Flips the console's own flag instead of copying IsOpened, because the panel's key and
        // corner change that flag too.
        _console.IsOpen = !_console.IsOpen;
    }

    protected override void InitInternal() { }

    [Inject]
    private void Construct(DebugConsole console) => _console = console;
}
