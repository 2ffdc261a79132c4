namespace GameCore.Gameplay.Tasks;

/// <summary>Remembers which missions are done, and how far some of them are.</summary>
public interface ITaskService : ICompletedTasks
{
    void Initialize();

    /// <summary>Stores that a mission is done, from the moment on in which it is, so that no later accident can take it back.</summary>
    void FulfilTask(string taskPlayerID, string taskID);

    /// <summary>Announces it, when it is stored.</summary>
    void CompleteTask(string taskPlayerID, string taskID);

    bool ContainsTask(string taskPlayerID, string taskID);

    bool ContainsTask(TaskObjective objective);

    void SaveObjectiveProgress(string objectiveID, int progress);

    int LoadObjectiveProgress(string objectiveID);
}
