/*
 * Keeps accessories to be found by id or drawn by rarity.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseAccessoryPool(HorseAccessoryAsset? defaultAsset, params IEnumerable<HorseAccessoryAsset> assets)
    : RarityHorseAssetPool<HorseAccessoryAsset>(defaultAsset, assets);
