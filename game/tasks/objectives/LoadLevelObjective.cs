/*
 * Names the scene to travel to, and has the factory make a LoadLevelTaskTarget.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Travel to another scene.</summary>
public sealed record LoadLevelObjective : TaskObjective
{
    public required string LoadScene { get; init; }

    public override ITaskTarget CreateTarget(TaskTargetFactory factory) => factory.CreateTarget<LoadLevelTaskTarget>(this);
}
