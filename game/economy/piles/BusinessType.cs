namespace GameModules.ResourceSpending;

public enum BusinessType { None = 0 }
