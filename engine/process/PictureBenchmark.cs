namespace Engine;

/// <summary>A place that takes a lot to draw. Preparing it returns its world, and what one frame of so many seconds does there.</summary>
public sealed record PictureBenchmark(string Name, Func<(World World, Action<float> Frame)> Prepare)
{
    /// <summary>Only what each pass takes of a picture is looked at. That is quick, and hardly depends on what else happens on the machine.</summary>
    public bool IsBrief { get; init; }
}
