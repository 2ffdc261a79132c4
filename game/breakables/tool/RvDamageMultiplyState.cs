namespace GameModules.BreakableSystem;

/// <param name="DamageMultiplier">Keeps its last value when the boost is over.</param>
/// <param name="TimeLeft">Seconds, 0 when no boost runs.</param>
/// <param name="IsActive">A boost runs.</param>
internal readonly record struct RvDamageMultiplyState(float DamageMultiplier, float TimeLeft, bool IsActive);
