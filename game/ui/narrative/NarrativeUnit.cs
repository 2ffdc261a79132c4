namespace Comics.Core;

/// <summary>A movement, and when it starts: in seconds, at the usual speed.</summary>
public sealed record NarrativeUnit(NarrativeUnitTween Tween, float InsertPosition);
