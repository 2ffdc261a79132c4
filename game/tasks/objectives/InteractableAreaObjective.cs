namespace GameCore.Gameplay.Tasks;

/// <summary>Step into an area.</summary>
public sealed record InteractableAreaObjective : CountedObjective
{
    public required string InteractableAreaID { get; init; }

    /// <summary>Done, too, once every such area has gone.</summary>
    public bool SkipIfInactive { get; init; }

    /// <summary>Hints lead there even while the area rests.</summary>
    public bool UseInactiveAreas { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<InteractableAreaTaskTarget>(this);
}
