/*
 * Flags for the trigger moments a subscription covers; Enter and Exit can be combined.
 */
namespace GameModules.BreakableSystem;

[Flags]
internal enum TriggerEventType { None = 0, Enter = 1, Exit = 2 }
