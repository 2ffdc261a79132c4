namespace GameCore.Gameplay.Breeding;

public sealed class HorseStateIconsConfig
{
    public IReadOnlyDictionary<ActivityStatus, IconState> Activities { get; init; } = new Dictionary<ActivityStatus, IconState>();

    /// <summary>A stage with a badge hides what the horse is doing, so grown-up horses have none.</summary>
    public IReadOnlyDictionary<GrownStage, IconState> Stages { get; init; } = new Dictionary<GrownStage, IconState>();
}
