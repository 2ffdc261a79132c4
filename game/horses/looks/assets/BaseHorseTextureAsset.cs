/*
 * Gives coats, patterns and noises an id, an optional picture and rarities.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public abstract class BaseHorseTextureAsset : IRarityHorseAsset
{
    public required string AssetID { get; init; }
    public Picture? Texture { get; init; }
    public Rarity[] SupportedRarities { get; init; } = [];
}
