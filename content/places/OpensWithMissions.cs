using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Opens what can be used while certain missions are done and others are not.</summary>
internal sealed class OpensWithMissions(IReadOnlyList<(During During, SceneObject Opened)> all) : Component
{
    private ITaskService _tasks = null!;

    protected override void OnStarted() => Refresh();

    private void Refresh(CompleteTaskMessage message = default)
    {
        foreach (var (during, opened) in all)
        {
            var isOpen = during.IsNow(IsDone);
            if (isOpen == opened.Active) continue;
            opened.Active = isOpen;
            if (!isOpen) continue;
            TellLevel(opened);
            if (message.TaskID != null) MakeRoom(opened);
        }
    }

    /// <summary>Neighbours and tables come to stand in nobody. What is to be cleared has its own ground.</summary>
    private void MakeRoom(SceneObject opened)
    {
        if (opened.Has<BreakableGroup>(out _)) return;
        SceneObject[] solid = [.. opened.All<Obstacle>().Select(static one => one.Object).Distinct()];
        if (solid.Length > 0) World.Find<SceneryStage>()?.Room.For(solid);
    }

    /// <summary>Nobody pays for such a place, so it has one level. Told so, it reports what it earns during an absence.</summary>
    private static void TellLevel(SceneObject place)
    {
        foreach (var follower in place.All<IUpgradableObject>()) follower.RestoreUpgrade(1);
    }

    private bool IsDone(int mission) => _tasks.ContainsTask(MissionTable.All[mission - 1].Id);

    [Inject]
    private void Construct(ITaskService tasks, IMessagingClient messages)
    {
        _tasks = tasks;
        messages.Subscribe<CompleteTaskMessage>(Refresh, SubscriptionType.Disposable);
    }
}
