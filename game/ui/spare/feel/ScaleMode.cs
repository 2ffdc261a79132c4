namespace GameCore.Feel;

/// <summary>One blow, back and forth without end, or once to another size.</summary>
internal enum ScaleMode { Punch, Loop, To }
