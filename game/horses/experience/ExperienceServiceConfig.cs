namespace GameCore.Gameplay.Breeding;

public sealed class ExperienceServiceConfig
{
    public int BaseExperience { get; init; } = 100;
    public float ExperienceExponent { get; init; } = 1.25f;
    public int ExperiencePressesForLevel { get; init; } = 5;

    /// <summary>How much more a rewarded action gives than a feeding.</summary>
    public float ExperienceRVMultiplier { get; init; } = 2;
}
