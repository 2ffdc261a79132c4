/// <summary>The scenes. The name of each value is the name of its scene.</summary>
public enum LevelEnum { Boot, RestartScene, Forest, Stables, Ranch, Garden }
