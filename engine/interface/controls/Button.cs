namespace Engine;

/// <summary>Tells what the pointer does to it. A click is a press that ends where it began.</summary>
public sealed class Button : Component, IPress, IClick, IHover, IControl
{
    private readonly Listeners<Action> _afterClick = new();

    public event Action? Down, Up;

    /// <summary>Screens that open and close come and go as listeners.</summary>
    public event Action? Clicked { add => _afterClick.Add(value); remove => _afterClick.Remove(value); }

    public bool IsDown { get; private set; }

    /// <summary>A press would do nothing right now.</summary>
    public bool IsIdle { get; set; }

    public bool Leaves { get; set; }

    /// <summary>The pointer rests on it.</summary>
    public bool IsHovered { get; private set; }

    void IPress.PointerDown(PointerEvent pointer)
    {
        IsDown = true;
        Down?.Invoke();
    }

    void IPress.PointerUp(PointerEvent pointer)
    {
        IsDown = false;
        Up?.Invoke();
    }

    void IClick.Click(PointerEvent pointer)
    {
        foreach (var listener in _afterClick) listener();
    }

    void IHover.PointerCame() => IsHovered = true;

    void IHover.PointerLeft() => IsHovered = false;

    protected override void OnDisabled() => IsDown = IsHovered = false;
}
