namespace GameCore.UI;

/// <summary>Comes from so far beside its place.</summary>
public sealed record MoveSettings(Vector2 Offset, float Duration, Easing Ease);
