namespace GameCore.Gameplay.Tasks;

/// <summary>Counts steps of places that trackers of a kind watch.</summary>
public abstract class BaseTrackerTaskTarget<TTracker, TObjective> : TaskTarget<TObjective>
    where TTracker : InteractionTaskTrackerMono where TObjective : TrackedObjective
{
    private List<TTracker> _trackers = [];

    public override int MaxProgress => Objective.Amount;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _trackers = World.All<TTracker>();
        if (_trackers.Count == 0 && IsCurrentContext) World.Log.Warning($"{typeof(TTracker).Name} not found in scene.");
    }

    protected override void Start()
    {
        foreach (var tracker in _trackers)
            foreach (var key in Objective.TrackedKeys) tracker.Subscribe(key, Count);
    }

    protected override void Stop()
    {
        foreach (var tracker in _trackers)
            foreach (var key in Objective.TrackedKeys) tracker.Unsubscribe(key, Count);
    }

    protected override SceneObject? GetFocusTransform()
    {
        foreach (var tracker in _trackers)
            foreach (var container in tracker.Containers)
                if (Objective.TrackedKeys.Contains(container.Key) && container.Behavior is { IsWorking: true }) return container.Behavior.Object;
        return null;
    }

    private void Count(InteractionBehaviorBase step) => AddProgress();
}
