namespace Engine;

/// <summary>Something that a figure does until a condition leads it on.</summary>
public sealed record MotionState(string Name, Motion Motion);
