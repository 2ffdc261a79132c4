namespace GameModules.InteractableSystem;

/// <summary>Where a part of a door goes: to a value, or by it, as seen from the closed door.</summary>
public sealed record MoveAnimationPreset(Vector3 TargetValue, bool IsRelative = false)
{
    /// <summary>Counts for turns alone. A door closes the way it has opened.</summary>
    public RotateMode RotateMode { get; init; }

    public Easing OpenEase { get; init; } = Ease.OutCubic;
    public Easing CloseEase { get; init; } = Ease.InOutCubic;
}
