namespace GameModules.InteractableSystem.Stacking;

internal static class ItemBones
{
    /// <summary>The part that the first selector of the item's kind names.</summary>
    public static SceneObject? GetItemBone(this IEnumerable<ItemBoneSelector> selectors, IItem item) =>
        selectors.FirstOrDefault(selector => selector.Item.UniqueID == item.ItemData.UniqueID) is { } found ? item.GetBoneTransform(found.Bone) : null;
}
