namespace GameModules.BreakableSystem;

public sealed record CleanableObjectScaleSetting
{
    /// <summary>It already has the start scale before the cleaning, not the one it was placed with.</summary>
    public bool IsOverrideOriginalScale { get; init; }

    public Vector3 StartScale { get; init; }
    public Vector3 EndScale { get; init; } = Vector3.One;
    public float Duration { get; init; } = 0.25f;
    public Easing Ease { get; init; } = Engine.Ease.Linear;
    public float InsertPosition { get; init; }
}
