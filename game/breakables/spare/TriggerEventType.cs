namespace GameModules.BreakableSystem;

[Flags]
public enum TriggerEventType { None = 0, Enter = 1, Exit = 2 }
