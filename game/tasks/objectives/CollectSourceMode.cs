namespace GameCore.Gameplay.Tasks;

/// <summary>Where a gain counts: in the mission's own scene, or anywhere.</summary>
public enum CollectSourceMode { SpecificSource = 0, AnySource = 1 }
