namespace GameModules.BreakableSystem;

/// <summary>Asks the panel with this timer to count down, in real time.</summary>
internal readonly record struct RestoreTimerStarted(string TimerKey, int DurationSeconds);
