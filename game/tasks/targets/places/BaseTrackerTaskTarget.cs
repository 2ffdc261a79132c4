/*
 * Links trackers in the scene to an objective through its tracked keys. A tracker is meant when
 * one of its containers has such a key; Watch then subscribes Count to each tracked key, and every
 * report calls AddProgress. LetGo has to unsubscribe the same keys.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Counts steps of places that trackers of a kind watch.</summary>
internal abstract class BaseTrackerTaskTarget<TTracker, TObjective> : SceneTaskTarget<TObjective, TTracker>
    where TTracker : InteractionTaskTrackerMono where TObjective : TrackedObjective
{
    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        if (Things.Count == 0 && IsCurrentContext) World.Log.Warning($"{typeof(TTracker).Name} not found in scene.");
    }

    protected override bool IsMeant(TTracker tracker) => tracker.Containers.Any(IsTracked);

    protected override SceneObject? GetPlace(TTracker tracker)
    {
        // The first container in list order that is both working and tracked wins: if 0 is idle
        // and 1 works, the goal is 1's step. With none working there is no place.
        for (var i = 0; i < tracker.Containers.Count; i++)
            if (tracker.Containers[i] is { Behavior: { IsWorking: true } step } container && IsTracked(container)) return step.Object;
        return null;
    }

    protected override void Watch(TTracker tracker)
    {
        foreach (var key in Objective.TrackedKeys) tracker.Subscribe(key, Count);
    }

    protected override void LetGo(TTracker tracker)
    {
        foreach (var key in Objective.TrackedKeys) tracker.Unsubscribe(key, Count);
    }

    private bool IsTracked(TrackedInteractionContainer container) => Objective.TrackedKeys.Contains(container.Key);

    private void Count(InteractionBehaviorBase step) => AddProgress();
}
