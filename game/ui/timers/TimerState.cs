namespace GameCore;

/// <summary>Red are the last seconds.</summary>
public enum TimerState { Off, On, Red }
