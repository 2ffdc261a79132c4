namespace Engine;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad(ScenePlan plan)
{
    internal const float Ready = 0.9f;

    internal ScenePlan Plan => plan;
    internal bool HasStarted { get; set; }
    internal Task? Preparing { get; set; }

    public string Name => plan.Name;

    /// <summary>Comes in beside the scene in play, not in its place.</summary>
    public bool IsBeside { get; internal init; }

    /// <summary>From 0 to 1. Waits at 0.9 until the scene is let in.</summary>
    public float Progress { get; internal set; }

    /// <summary>Whether it may take the place of the old scene as soon as it is prepared.</summary>
    public bool MayEnter { get; set; } = true;

    public bool IsDone { get; internal set; }

    /// <summary>Why it never came, if so. The old scene may have ended by then.</summary>
    public Exception? Failure { get; internal set; }
}
