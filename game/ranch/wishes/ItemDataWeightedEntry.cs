/*
 * Closes the generic weighted entry over item data, which may be null.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class ItemDataWeightedEntry : WeightedEntry<ItemData?>;
