/// <summary>Tabs of which one is always chosen.</summary>
public sealed class SelectionScreen : Component
{
    /// <summary>
    /// Null until the first selection, which therefore has nothing to unselect.
    /// </summary>
    private SelectionScreenPanel? _currentPanel;

    public required SelectionScreenPanel[] Panels { get; init; }
    public required SelectionScreenPanel OnStartSelected { get; init; }

    public event Action<SelectButtonsID>? OnSelectedButtonChanged;

    public void SelectOnStart() => OnStartSelected.Select();

    protected override void OnCreated()
    {
        // Subscribed before the first selection, or Change would miss it and _currentPanel would
        // stay null.
        foreach (var panel in Panels) panel.OnSelected += Change;
        SelectOnStart();
    }

    protected override void OnDestroyed()
    {
        // Undoes the subscriptions of OnCreated, so that panels which outlive the screen do not
        // call it.
        foreach (var panel in Panels) panel.OnSelected -= Change;
    }

    private void Change(SelectionScreenPanel panel)
    {
        _currentPanel?.Unselect();
        _currentPanel = panel;
        // Raised last, when the old panel is unselected and the new one is already remembered.
        OnSelectedButtonChanged?.Invoke(panel.ID);
    }
}
