namespace GameCore.Gameplay.Tasks;

/// <summary>Counts finished work at a spot.</summary>
public sealed class InteractTaskTarget : SceneTaskTarget<InteractObjective, WaitTimeInAreaInteractionBehavior>
{
    protected override bool IsMeant(WaitTimeInAreaInteractionBehavior spot) => spot.UniqueID == Objective.InteractAreaID;

    /// <summary>Where the rider has to stand. While nobody is there to be served, he may wait there already.</summary>
    protected override SceneObject? GetPlace(WaitTimeInAreaInteractionBehavior spot) => spot.Object.IsActive ? spot.Post : null;

    protected override void Watch(WaitTimeInAreaInteractionBehavior spot)
    {
        spot.OnWorkDone += AddProgress;
        if (spot is ToolInteractionBehavior repair) repair.WearOut(); // wear is not stored, and nobody is to wait a dozen guests for it
    }

    protected override void LetGo(WaitTimeInAreaInteractionBehavior spot) => spot.OnWorkDone -= AddProgress;
}
