namespace GameCore.Gameplay.Tasks;

/// <summary>Waits for the end of one mission, and tells it once.</summary>
internal sealed class TaskCompletion(ITaskService taskService, IMessagingClient messagingClient)
{
    private TaskObjective? _objective;
    private Action? _completed;

    public bool Has(TaskObjective objective) => taskService.ContainsTask(objective);

    /// <summary>Never calls for a mission that is done already.</summary>
    public void Await(TaskObjective objective, Action completed)
    {
        if (Has(objective)) return;
        _objective = objective;
        _completed = completed;
        messagingClient.Subscribe<CompleteTaskMessage>(Hear, SubscriptionType.Disposable);
    }

    public void Stop() => messagingClient.Unsubscribe<CompleteTaskMessage>(Hear);

    private void Hear(CompleteTaskMessage message)
    {
        if (message.TaskID != _objective?.UniqueID) return;
        Stop();
        _completed?.Invoke();
    }
}
