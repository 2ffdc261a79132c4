namespace GameCore.UISystem;

/// <summary>Where a screen lies, how long it lives, and what it covers.</summary>
public sealed record RootElementSettings
{
    public string GroupName { get; init; } = "";

    /// <summary>Its place among the screens of its group.</summary>
    public int SiblingIndex { get; init; }

    public RootElementLifeCycleType LiveCycle { get; init; }

    /// <summary>Seen as soon as its scene begins. All the others wait until somebody opens them.</summary>
    public bool IsShownAtStart { get; init; }

    public ChainSegmentSettings ChainSettings { get; init; } = new();
}
