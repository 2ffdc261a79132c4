namespace Engine;

/// <summary>What follows when a movement repeats: the same again, the way back, or the same from where it has ended.</summary>
public enum LoopType { Restart, Yoyo, Incremental }
