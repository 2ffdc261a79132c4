/// <summary>Whether a swing makes things smaller, larger, or both in turn.</summary>
public enum ScaleBias { Inward, Outward, Symmetric }
