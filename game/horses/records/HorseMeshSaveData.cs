/*
 * Stores the id of a horse's saddle mesh, or null.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseMeshSaveData")]
public class HorseMeshSaveData
{
    public string? SaddleMeshID;
}
