namespace GameCore.Gameplay.Tasks;

[StoredAs("GameCore.Gameplay.Tasks.TasksSaveData")]
internal sealed class TasksSaveData : RootSaveData
{
    /// <summary>The missions that each task player has completed, in their order.</summary>
    public SerializableDictionary<string, List<string>> CompletedTasks = new();

    /// <summary>Missions whose count outlives a scene.</summary>
    public SerializableDictionary<string, int>? ObjectiveProgress = new();
}
