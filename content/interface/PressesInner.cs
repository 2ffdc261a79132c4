namespace Content.Interface;

/// <summary>A press anywhere on its object means one control in it.</summary>
internal sealed class PressesInner(SceneObject control) : Component, IClick
{
    void IClick.Click(PointerEvent pointer) => World.Interface.Pointer.Strike(control.Rectangle);
}
