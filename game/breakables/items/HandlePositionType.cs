namespace GameModules.BreakableSystem;

/// <summary>Which point of a thing the rider looks at and effects come from: where it stands, or its middle.</summary>
public enum HandlePositionType { Pivot = 0, Center = 1 }
