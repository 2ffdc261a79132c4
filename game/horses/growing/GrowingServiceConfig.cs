namespace GameCore.Gameplay.Breeding;

public sealed class GrowingServiceConfig
{
    /// <summary>The id of the mission that teaches raising a foal.</summary>
    public string? TutorialObjective { get; init; }

    public required GrowRulesPool GrowRules { get; init; }
}
