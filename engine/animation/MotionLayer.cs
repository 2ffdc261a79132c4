namespace Engine;

/// <summary>A small state graph that moves the whole figure, or lies over others and moves a part of it.</summary>
/// <param name="Name">By which its weight is set.</param>
/// <param name="States">The first one is where it starts.</param>
/// <param name="Steps">What leads from one state to the next.</param>
public sealed record MotionLayer(string Name, MotionState[] States, MotionStep[] Steps)
{
    private readonly MotionStep[][] _exits = [.. States.Select(state => Steps.Where(step => step.Leaves(state)).ToArray())];

    /// <summary>What the figure can be asked for or told. A figure without any takes whatever it gets.</summary>
    public IReadOnlyList<Cue> Cues { get; init; } = [];

    /// <summary>The first number of the pose that it moves, and the one after the last.</summary>
    public Range Part { get; init; } = Range.All;

    /// <summary>How much of it is seen at the start.</summary>
    public float Weight { get; init; } = 1;

    /// <summary>Lies on top of what is below instead of taking its place.</summary>
    public bool Adds { get; init; }

    /// <summary>The steps that lead out of one of its states.</summary>
    internal MotionStep[] ExitsOf(MotionState state) => _exits[Array.IndexOf(States, state)];
}
