/*
 * Adds rarities to an asset, so that draws can go by them.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public interface IRarityHorseAsset : IHorseAsset
{
    Rarity[] SupportedRarities { get; }
}
