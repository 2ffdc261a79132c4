namespace GameCore.GameModules.AnimationSystem;

/// <summary>How one state goes over into the next.</summary>
internal sealed record AnimationTransitionSettings
{
    /// <summary>Both times are in seconds. Otherwise they are shares of the state's length.</summary>
    public bool IsFixed { get; init; } = true;

    public float TransitionDurationSeconds { get; init; } = 0.25f;

    /// <summary>Where in the state it begins.</summary>
    public float TransitionOffset { get; init; }
}
