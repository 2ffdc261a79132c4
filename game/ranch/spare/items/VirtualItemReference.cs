namespace GameCore.Gameplay.Interactable;

/// <summary>Through this the steps of a place pass on the item that they work on.</summary>
internal sealed class VirtualItemReference : Component
{
    public VirtualItem? VrItem { get; private set; }

    /// <summary>The part of the item that the first selector of its kind names.</summary>
    public SceneObject? GetBone(IReadOnlyList<ItemBoneSelector> selectors) => VrItem == null ? null : selectors.GetItemBone(VrItem.Item);

    public void Link(VirtualItem item) => VrItem = item;

    public void Unlink() => VrItem = null;
}
