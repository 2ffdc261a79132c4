/*
 * Closes the generic weighted generator over the entries for item data.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class ItemDataWeightedGenerator : WeightedGeneratorBase<ItemDataWeightedEntry>;
