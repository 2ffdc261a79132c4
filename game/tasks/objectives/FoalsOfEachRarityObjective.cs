namespace GameCore.Gameplay.Tasks;

/// <summary>What stays to be wished for when the story has been told: a foal of each rarity. Nobody is hurried.</summary>
public sealed record FoalsOfEachRarityObjective : TaskObjective
{
    public required string BreedInteractableAreaID { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<FoalsOfEachRarityTaskTarget>(this);
}
