namespace GameCore.GameModules.AnimationSystem;

/// <summary>A state of an animator, with what leads into it and out of it.</summary>
internal sealed record AnimationSelector(string StateName)
{
    public int AnimatorLayer { get; init; }
    public SelectorParameters[] Parameters { get; init; } = [];
    public SelectorParameters[] OutParameters { get; init; } = [];
}
