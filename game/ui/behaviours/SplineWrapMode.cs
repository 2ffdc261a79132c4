namespace GameCore.Movement;

/// <summary>What happens at the end of the line.</summary>
public enum SplineWrapMode { Default, Loop, PingPong }
