namespace Engine;

/// <summary>
/// Something whose speed matters. Preparing it returns the work of one frame. It is to take at most so many milliseconds, and to
/// allocate nothing unless it stores or makes something.
/// </summary>
public sealed record Benchmark(string Name, double Goal, Func<Action> Prepare)
{
    private const int FramesASecond = 60;

    /// <summary>How often it is measured. What takes long and is seldom done needs fewer.</summary>
    public int Rounds { get; init; } = 1200;

    /// <summary>
    /// Other frames to compare it with, measured in turns. The goal is then how many times as long as those it may take: that is the same on every
    /// machine, so it decides.
    /// </summary>
    public Func<Action>? Against { get; init; }

    /// <summary>How many calls the last frame took to draw, and how many any may take.</summary>
    public (Func<int> Last, int Goal)? DrawCalls { get; init; }

    /// <summary>Grows whenever something is stored. Such a frame may take memory.</summary>
    public Func<long>? Stores { get; init; }

    /// <summary>What it makes in each frame, if that is its very work. Its memory is then not judged.</summary>
    public string? Makes { get; init; }

    /// <summary>Frames of a world without a window that was filled beforehand.</summary>
    public static Benchmark OfWorld(string name, double milliseconds, Action<World> fill) => new(name, milliseconds, () =>
    {
        var world = new World(new Container(name), new Log());
        world.Scenes.IsInStep = true;
        fill(world);
        return () => world.Step(1f / FramesASecond);
    });
}
