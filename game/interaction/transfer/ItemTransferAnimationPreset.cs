namespace GameModules.InteractableSystem.Stacking;

/// <summary>How an item gets from one stack to another: it hops off, then follows its new slot until it sits in it.</summary>
public sealed record ItemTransferAnimationPreset
{
    public float JumpDuration { get; init; } = 0.2f;

    /// <summary>How far above the straight line the hop ends.</summary>
    public float JumpHeight { get; init; } = 1;

    /// <summary>Where the hop ends, as a share of the way.</summary>
    public float JumpDistance { get; init; } = 0.3f;

    public Easing JumpEase { get; init; } = Ease.OutQuad;
    public float FollowDuration { get; init; } = 0.3f;

    // These two must lead from 0 to 1, or the item jumps into its place.
    public Easing FollowPositionEase { get; init; } = Ease.InQuad;
    public Easing FollowRotationEase { get; init; } = Ease.InOutSine;

    /// <summary>Heard when an item sets out for its slot.</summary>
    public AudioData? Audio { get; init; }
}
