namespace Kestrum.DeveloperUtilities;

/// <summary>The right code brings the buttons of the tools, and closing its panel takes them away again.</summary>
internal sealed class DeveloperPanel
{
    private readonly AccessPanel _accessPanel;
    private readonly BaseDeveloperTool[] _developerTools;

    public DeveloperPanel(AccessPanel accessPanel, QAConsole qaConsole, PerfomanceTester perfomanceTester, DebugConsoleEnabler consoleEnabler)
    {
        _accessPanel = accessPanel;
        _developerTools = [qaConsole, perfomanceTester, consoleEnabler];
        accessPanel.OnAccessGranted += ShowTools;
        accessPanel.OnExit += HideTools;
    }

    public void TogglePanel() => _accessPanel.Show();

    public void ShowTools()
    {
        foreach (var tool in _developerTools) tool.Show();
    }

    public void HideTools()
    {
        foreach (var tool in _developerTools) tool.Hide();
    }
}
