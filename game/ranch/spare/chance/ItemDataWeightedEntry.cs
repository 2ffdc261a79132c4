/*
 * Fixes the generic weighted entry to item data, null included.
 */
namespace GameCore.Gameplay.Interactable;

internal sealed class ItemDataWeightedEntry : WeightedEntry<ItemData?>;
