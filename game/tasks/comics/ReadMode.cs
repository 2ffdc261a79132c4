namespace GameCore.Gameplay.Tasks;

/// <summary>How much of a comic plays between two presses: a whole page, one group of panels, or a page group by group.</summary>
public enum ReadMode { Page = 0, Panel = 1, Mixed = 2 }
