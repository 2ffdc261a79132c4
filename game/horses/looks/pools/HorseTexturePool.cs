/*
 * Keeps coat textures, found by id or drawn by rarity.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseTexturePool(HorseTextureAsset? defaultAsset, params IEnumerable<HorseTextureAsset> assets)
    : RarityHorseAssetPool<HorseTextureAsset>(defaultAsset, assets);
