namespace GameCore.GameModules.AnimationSystem;

/// <summary>How long one state goes over into the next.</summary>
public sealed record AnimationTransitionSettings
{
    public float TransitionDurationSeconds { get; init; } = 0.25f;
}
