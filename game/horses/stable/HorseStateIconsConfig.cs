namespace GameCore.Gameplay.Breeding;

public sealed class HorseStateIconsConfig
{
    public IReadOnlyDictionary<ActivityStatus, IconState> Activities { get; init; } = new Dictionary<ActivityStatus, IconState>();

    /// <summary>For one that was bought, and is on her way.</summary>
    public IconState? Expected { get; init; }

    /// <summary>For one that is at home, and for whom the stables have no box.</summary>
    public IconState? Boxless { get; init; }

    /// <summary>A stage with a badge hides what the horse is doing, so grown-up horses have none.</summary>
    public IReadOnlyDictionary<GrownStage, IconState> Stages { get; init; } = new Dictionary<GrownStage, IconState>();
}
