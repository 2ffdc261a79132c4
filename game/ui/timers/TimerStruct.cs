namespace GameCore;

/// <summary>A countdown that others may show: which one, the seconds left, and whether they stand still just now.</summary>
internal readonly record struct TimerStruct(string IdTimeText, float TimeLeft, bool IsHeld = false);
