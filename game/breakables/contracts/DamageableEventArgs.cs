namespace GameModules.BreakableSystem;

/// <param name="DamageType">Whether the blow was a critical one.</param>
/// <param name="ReceivedDamage">As it was dealt, even if less health was left.</param>
/// <param name="CurrentHealthPercentage">After the blow.</param>
/// <param name="IsRestore">Set when the health is over.</param>
public readonly record struct DamageableEventArgs(BreakableToolDamageType DamageType, int ReceivedDamage, float CurrentHealthPercentage, bool IsRestore);
