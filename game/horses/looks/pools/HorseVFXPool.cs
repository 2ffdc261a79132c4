/*
 * Finds effects by id; unlike the texture pools, it has no draw by rarity.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseVFXPool(HorseVFXAsset? defaultAsset, params IEnumerable<HorseVFXAsset> assets)
    : HorseAssetPool<HorseVFXAsset>(defaultAsset, assets);
