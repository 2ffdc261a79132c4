namespace Engine;

/// <summary>A place that takes a lot to draw. Preparing it returns its world, and what one frame of so many seconds does there.</summary>
public sealed record PictureBenchmark(string Name, Func<(World World, Action<float> Frame)> Prepare);
