/*
 * Binds the shared generator base to entries of item data.
 */
namespace GameCore.Gameplay.Interactable;

internal sealed class ItemDataWeightedGenerator : WeightedGeneratorBase<ItemDataWeightedEntry>;
