namespace GameModules.TaskSystem;

/// <summary>Remembers which missions are done, and how far some of them are.</summary>
public interface ITaskService
{
    void Initialize();

    /// <summary>Stored first, then announced.</summary>
    void CompleteTask(string taskPlayerID, string taskID);

    bool ContainsTask(string taskPlayerID, string taskID);

    bool ContainsTask(TaskObjective objective);

    /// <summary>Whoever has completed it.</summary>
    bool ContainsTask(string taskID);

    void SaveObjectiveProgress(string objectiveID, int progress);

    int LoadObjectiveProgress(string objectiveID);
}
