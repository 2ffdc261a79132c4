namespace GameModules.InteractableSystem;

/// <summary>Where a part of a door goes: to a value, or by it, as seen from the closed door.</summary>
public sealed record MoveAnimationPreset(Vector3 TargetValue, bool IsRelative = false)
{
    public Easing OpenEase { get; init; } = Ease.OutCubic;
    public Easing CloseEase { get; init; } = Ease.InOutCubic;
}
