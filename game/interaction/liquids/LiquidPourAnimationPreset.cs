namespace GameModules.InteractableSystem.Stacking;

/// <summary>How a bucket hops to a trough and is emptied.</summary>
public sealed record LiquidPourAnimationPreset
{
    public Vector3 TargetOffset { get; init; }
    public bool AlignToTarget { get; init; }
    public Easing AlignEase { get; init; }
    public float JumpDuration { get; init; } = 0.25f;
    public float JumpHeight { get; init; } = 1;
    public Easing JumpEase { get; init; } = Ease.Linear;
    public bool EnableScaleShrink { get; init; } = true;

    /// <summary>When it begins to shrink, as a share of the hop.</summary>
    public float ShrinkStartNormalizedTime { get; init; } = 0.5f;

    public float ShrinkDuration { get; init; } = 0.15f;
    public Easing ShrinkEase { get; init; }
    public bool EnablePreJumpSquash { get; init; }
    public float PreJumpSquashDuration { get; init; } = 0.08f;
    public float PreJumpSquashScale { get; init; } = 0.9f;
    public Easing PreJumpSquashEase { get; init; }
    public float PreJumpDelay { get; init; }
    public float PostJumpDelay { get; init; }
    public float StepDelay { get; init; }

    /// <summary>Shrinks it after the hop, if it has not shrunk on the way.</summary>
    public bool ForceHideOnFinish { get; init; }

    public float ForceHideDuration { get; init; } = 0.1f;
    public Easing ForceHideEase { get; init; }
    public float DespawnDelay { get; init; }
}
