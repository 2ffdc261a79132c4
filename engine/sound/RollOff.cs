namespace Engine;

/// <summary>How a sound grows quieter with its distance.</summary>
public enum RollOff { Logarithmic, Linear }
