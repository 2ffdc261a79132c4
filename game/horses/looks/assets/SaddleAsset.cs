/*
 * Pairs the id of a saddle with its mesh, if any.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class SaddleAsset : IHorseAsset
{
    public required string AssetID { get; init; }
    public Mesh? MeshData { get; init; }
}
