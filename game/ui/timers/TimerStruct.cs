namespace GameCore;

/// <summary>A countdown that others may show: which one, and the seconds left.</summary>
internal readonly record struct TimerStruct(string IdTimeText, float TimeLeft);
