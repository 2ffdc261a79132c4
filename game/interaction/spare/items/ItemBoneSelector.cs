namespace GameModules.InteractableSystem.Stacking;

/// <summary>One part of a kind of item.</summary>
internal sealed record ItemBoneSelector(ItemData Item, string Bone);
