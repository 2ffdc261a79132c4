namespace GameModules.InteractableSystem;

/// <summary>Whether a condition that does not hold has steps of its own.</summary>
public enum ConditionType { If = 0, IfElse = 1 }
