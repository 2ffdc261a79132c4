namespace GameModules.InteractableSystem;

/// <summary>One speed curve for the whole path, or one for each stretch.</summary>
public enum SpeedMode { Simple = 0, Complex = 1 }
