namespace GameCore.UI.Buttons.Handlers;

/// <summary>Passes on each thing that the pointer does, for those who care for more than clicks.</summary>
public sealed class PointerDownUpForwarder : Component, IPress, IClick, IHover
{
    public event Action? OnDown, OnUp, OnExit, OnClick;

    void IPress.PointerDown(PointerEvent pointer) => OnDown?.Invoke();

    void IPress.PointerUp(PointerEvent pointer) => OnUp?.Invoke();

    void IClick.Click(PointerEvent pointer) => OnClick?.Invoke();

    void IHover.PointerCame() { }

    void IHover.PointerLeft() => OnExit?.Invoke();
}
