namespace GameCore.Feel;

/// <summary>One blow, back and forth without end, or once to another size.</summary>
public enum ScaleMode { Punch, Loop, To }
