/*
 * Pairs the template of an effect with its stored id.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseVFXAsset : IHorseAsset
{
    public required string AssetID { get; init; }
    public required Template VFXTemplate { get; init; }
}
