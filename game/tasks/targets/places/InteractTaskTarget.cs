namespace GameCore.Gameplay.Tasks;

/// <summary>Counts finished work at a spot.</summary>
internal sealed class InteractTaskTarget(IPlayer player) : SceneTaskTarget<InteractObjective, WaitTimeInAreaInteractionBehavior>
{
    private Chores? _chores;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        if (Things is [var spot, ..]) _chores = Chores.Around(spot, (player as IItemHolderOwner)?.ItemHolder);
    }

    /// <summary>Whatever else the guests there wait for comes first.</summary>
    protected override SceneObject? FindGoal() => base.FindGoal() is { } spot ? _chores?.Due?.GetNextStop() ?? spot : null;

    protected override bool IsMeant(WaitTimeInAreaInteractionBehavior spot) => spot.UniqueID == Objective.InteractAreaID;

    /// <summary>Where the rider has to stand. While nobody is there to be served, he may wait there already.</summary>
    protected override SceneObject? GetPlace(WaitTimeInAreaInteractionBehavior spot) => spot.Object.IsActive ? spot.Post : null;

    protected override void Watch(WaitTimeInAreaInteractionBehavior spot)
    {
        spot.OnWorkDone += AddProgress;
        spot.Object.FindAbove<ActorInteractablePlace>()?.Expect();
        if (spot is ToolInteractionBehavior repair) repair.BreakDown(); // what is to be mended is broken, also after a restart
    }

    protected override void LetGo(WaitTimeInAreaInteractionBehavior spot) => spot.OnWorkDone -= AddProgress;
}
