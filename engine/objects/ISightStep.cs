namespace Engine;

/// <summary>A late step for which the cameras have moved, too: for what keeps its place in the picture.</summary>
public interface ISightStep : ILateStep;
