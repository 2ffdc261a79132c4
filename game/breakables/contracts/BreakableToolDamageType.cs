/*
 * Tells ordinary blows from critical ones in DamageableEventArgs; Base is the default.
 */
namespace GameModules.BreakableSystem;

public enum BreakableToolDamageType { Base = 0, Critical = 1 }
