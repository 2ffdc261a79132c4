namespace GameModules.BreakableSystem;

/// <param name="IsEnableStart">Whether it is there before.</param>
/// <param name="IsEnableEnd">Whether it is there afterwards.</param>
/// <param name="InsertPosition">Seconds from the start of the cleaning.</param>
public sealed record CleanableObjectEnableSetting(bool IsEnableStart = false, bool IsEnableEnd = true, float InsertPosition = 0);
