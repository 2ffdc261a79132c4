namespace GameModules.InteractableSystem;

/// <summary>How a condition combines the things it looks at.</summary>
public enum ConditionOperator { Or = 0, And = 1 }
