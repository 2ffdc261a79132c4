/// <summary>One tab.</summary>
public sealed class SelectionScreenPanel : Component
{
    private bool _selected;

    public required Button Button { get; init; }
    public SelectButtonsID ID { get; init; }
    public required SelectionPanelAnimations Animations { get; init; }

    public event Action<SelectionScreenPanel>? OnSelected;

    public void Select()
    {
        // A click on the tab already chosen ends here, so OnSelected is not raised again before
        // Unselect has cleared the flag.
        if (_selected) return;
        Animations.Select();
        _selected = true;
        // The flag is set before this, so a listener may call Unselect on the same tab and have it
        // work.
        OnSelected?.Invoke(this);
    }

    public void Unselect()
    {
        if (!_selected) return;
        Animations.Unselect();
        _selected = false;
    }

    protected override void OnCreated() => Button.Clicked += Select;

    protected override void OnDestroyed() => Button.Clicked -= Select;
}
