namespace GameCore.Gameplay.Breeding;

public class HorseMeshSaveData
{
    public string? SaddleMeshID;
}
