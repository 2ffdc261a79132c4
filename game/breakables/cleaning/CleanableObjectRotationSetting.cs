namespace GameModules.BreakableSystem;

/// <summary>Angles are degrees.</summary>
public sealed record CleanableObjectRotationSetting
{
    /// <summary>It already has the start rotation before the cleaning, not the one it was placed with.</summary>
    public bool IsOverrideOriginalRotation { get; init; }

    public Vector3 StartRotation { get; init; }
    public Vector3 EndRotation { get; init; }
    public float Duration { get; init; } = 0.25f;
    public Easing Ease { get; init; } = Engine.Ease.Linear;
    public float InsertPosition { get; init; }
}
