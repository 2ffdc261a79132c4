using Content.Tables;

namespace Content.Places;

/// <summary>Opens what can be used while certain missions are done and others are not.</summary>
internal sealed class OpensWithMissions(IReadOnlyList<(During During, SceneObject Opened)> all) : Component
{
    private ITaskService _tasks = null!;

    protected override void OnStarted() => Refresh();

    private void Refresh(CompleteTaskMessage message = default)
    {
        foreach (var (during, opened) in all) opened.Active = IsDone(during.After) && (during.Until == int.MaxValue || !IsDone(during.Until));
    }

    private bool IsDone(int mission) => mission == 0 || _tasks.ContainsTask(MissionTable.All[mission - 1].Id);

    [Inject]
    private void Construct(ITaskService tasks, IMessagingClient messages)
    {
        _tasks = tasks;
        messages.Subscribe<CompleteTaskMessage>(Refresh, SubscriptionType.Disposable);
    }
}
