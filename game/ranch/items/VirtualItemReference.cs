namespace GameCore.Gameplay.Interactable;

/// <summary>Through this the steps of a place pass on the item that they work on.</summary>
public sealed class VirtualItemReference : Component
{
    public VirtualItem? VrItem { get; private set; }

    public void Link(VirtualItem item) => VrItem = item;

    public void Unlink() => VrItem = null;
}
