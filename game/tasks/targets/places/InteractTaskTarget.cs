namespace GameCore.Gameplay.Tasks;

/// <summary>Counts finished work at a spot.</summary>
public sealed class InteractTaskTarget : TaskTarget<InteractObjective>
{
    private List<WaitTimeInAreaInteractionBehavior> _interactionAreas = [];

    public override int MaxProgress => Objective.Amount;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _interactionAreas = FindInScene<WaitTimeInAreaInteractionBehavior>(spot => spot.UniqueID == Objective.InteractAreaID);
    }

    protected override void Start()
    {
        foreach (var spot in _interactionAreas) spot.OnCompletedInteraction += Count;
    }

    protected override void Stop()
    {
        foreach (var spot in _interactionAreas) spot.OnCompletedInteraction -= Count;
    }

    /// <summary>Where the rider has to stand. While nobody is there to be served, he may wait there already.</summary>
    protected override SceneObject? GetFocusTransform()
    {
        foreach (var spot in _interactionAreas)
            if (spot.IsAlive() && spot.Object.IsActive && spot.IsWorking) return spot.InteractableArea.Object;
        return null;
    }

    private void Count(InteractionBehaviorBase spot) => AddProgress();
}
