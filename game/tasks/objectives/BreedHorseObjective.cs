namespace GameCore.Gameplay.Tasks;

/// <summary>Let horses have foals.</summary>
public sealed record BreedHorseObjective : CountedObjective
{
    public required string BreedInteractableAreaID { get; init; }

    /// <summary>Scenes besides the mission's own in which a foal counts as well.</summary>
    public IReadOnlyList<string> AdditionalAllowedScenes { get; init; } = [];

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<BreedHorseTaskTarget>(this);
}
