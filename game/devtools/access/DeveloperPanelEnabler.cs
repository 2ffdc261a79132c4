namespace Kestrum.DeveloperUtilities;

/// <summary>Holding it for five seconds asks for the code that opens the developer tools.</summary>
public sealed class DeveloperPanelEnabler : Component, IPress
{
    private const float HoldSeconds = 5;

    private DeveloperPanel? _developerPanel;
    private Routine _hold;

    void IPress.PointerDown(PointerEvent pointer) => World.Routines.Replace(ref _hold, ShowLater(), Object);

    void IPress.PointerUp(PointerEvent pointer) => _hold.Stop();

    [Inject]
    private void Construct(DeveloperPanel? developerPanel = null) => _developerPanel = developerPanel;

    private IEnumerator<Wait> ShowLater()
    {
        yield return Wait.Seconds(HoldSeconds);
        _developerPanel?.TogglePanel();
    }
}
