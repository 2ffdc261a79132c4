/// <summary>What follows when a movement repeats: the same again, or the way back.</summary>
public enum LoopType { Restart, Yoyo }
