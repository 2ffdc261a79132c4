using Content.Tables;

namespace Content.Scenes;

/// <summary>Changes the scenery as the missions are done: gates open, old things go, new ones come.</summary>
public sealed class SceneryProgress(SceneryStage stage, Unveiling unveiling) : Component
{
    private ITaskService _tasks = null!;
    private IMessagingClient _messages = null!;

    /// <summary>Brings it up to date.</summary>
    public void Show() => stage.Show(number => _tasks.ContainsTask(MissionTable.All[number - 1].Id));

    [Inject]
    private void Construct(ITaskService tasks, IMessagingClient messages)
    {
        _tasks = tasks;
        _messages = messages;
    }

    protected override void OnCreated()
    {
        _messages.Subscribe<CompleteTaskMessage>(OnCompleted, SubscriptionType.Disposable);
        Show();
    }

    protected override void OnDestroyed() => _messages.Unsubscribe<CompleteTaskMessage>(OnCompleted);

    private void OnCompleted(CompleteTaskMessage message)
    {
        if (!unveiling.TryBegin(message.TaskID, Show)) Show();
    }
}
