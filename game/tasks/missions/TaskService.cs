/*
 * Remembers which missions each player has completed, and the counts of missions that outlive a
 * scene, in one save record. Initialize loads that record and has to come first: without it the
 * next save would put a fresh record in place of the stored one. Each change is written at once,
 * under the same key.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class TaskService(ISaveService saveService, ISaveConfiguration saveConfiguration, IMessagingClient messagingClient) : ITaskService
{
    private TasksSaveData _saveData = new();

    private string Key => saveConfiguration.SaveConfig.TasksSavePath;

    public void Initialize()
    {
        _saveData = saveService.Load<TasksSaveData>(Key);
        _saveData.ObjectiveProgress ??= new(); // records from before it existed
    }

    public void FulfilTask(string taskPlayerID, string taskID)
    {
        // A repeated call adds no second entry and writes no save.
        if (ContainsTask(taskPlayerID, taskID)) return;
        if (!_saveData.CompletedTasks.TryGetValue(taskPlayerID, out var tasks)) _saveData.CompletedTasks[taskPlayerID] = tasks = [];
        tasks.Add(taskID);
        saveService.Save(Key, _saveData);
    }

    public void CompleteTask(string taskPlayerID, string taskID)
    {
        // Recorded before the message goes out, so a listener that asks ContainsTask already finds
        // the mission. A repeat is not recorded again, but it is published again.
        FulfilTask(taskPlayerID, taskID);
        messagingClient.Publish(new CompleteTaskMessage(taskPlayerID, taskID));
    }

    public bool ContainsTask(string taskPlayerID, string taskID) =>
        _saveData.CompletedTasks.TryGetValue(taskPlayerID, out var tasks) && tasks.Contains(taskID);

    public bool ContainsTask(TaskObjective objective) => ContainsTask(objective.UniqueID);

    /// <summary>
    /// Asks across the players: one who has completed it is enough.
    /// </summary>
    public bool ContainsTask(string taskID)
    {
        foreach (var tasks in _saveData.CompletedTasks.Values)
            if (tasks.Contains(taskID)) return true;
        return false;
    }

    public void SaveObjectiveProgress(string objectiveID, int progress)
    {
        _saveData.ObjectiveProgress![objectiveID] = progress;
        saveService.Save(Key, _saveData);
    }

    /// <summary>
    /// Gives 0 for a mission without a stored count.
    /// </summary>
    public int LoadObjectiveProgress(string objectiveID) => _saveData.ObjectiveProgress!.GetValueOrDefault(objectiveID);
}
