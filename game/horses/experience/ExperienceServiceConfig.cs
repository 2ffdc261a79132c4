namespace GameCore.Gameplay.Breeding;

public sealed class ExperienceServiceConfig
{
    public int BaseExperience { get; init; } = 100;
    public float ExperienceExponent { get; init; } = 1.25f;
    public int ExperiencePressesForLevel { get; init; } = 5;

    /// <summary>How much more a rewarded action gives than a feeding.</summary>
    public float ExperienceRVMultiplier { get; init; } = 2;

    /// <summary>So many kindnesses in a row teach a horse something, and each of them again after a while.</summary>
    public int KindnessesInARow { get; init; } = 5;

    public TimeSpan KindnessLasts { get; init; } = TimeSpan.FromMinutes(12);
}
