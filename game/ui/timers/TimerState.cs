namespace GameCore;

/// <summary>Red are the last seconds.</summary>
internal enum TimerState { Off, On, Red }
