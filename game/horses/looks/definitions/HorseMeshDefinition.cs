/*
 * Carries the saddle choice between its live form, an asset, and its stored form, an id. Only
 * loading needs the pools, to find the asset again.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseMeshDefinition
{
    public HorseMeshReference MeshReference { get; init; } = new();

    public static void Transfer(HorseMeshSaveData from, HorseMeshDefinition to, HorseMeshPoolContainer pools) =>
        to.MeshReference.SaddleAsset = pools.SaddlePool.GetAsset(from.SaddleMeshID);

    /// <summary>
    /// No saddle is stored as a null id, which loads again as the pool's default.
    /// </summary>
    public static void Transfer(HorseMeshDefinition from, HorseMeshSaveData to) => to.SaddleMeshID = from.MeshReference.SaddleAsset?.AssetID;

    public static void Transfer(HorseMeshDefinition from, HorseMeshDefinition to) => to.MeshReference.SaddleAsset = from.MeshReference.SaddleAsset;

    public static void Transfer(HorseMeshSaveData from, HorseMeshSaveData to) => to.SaddleMeshID = from.SaddleMeshID;
}
