namespace GameModules.Services.PathRendererService;

/// <summary>How the guide line finds its way and lies on the ground. Distances are metres.</summary>
public sealed record PathRendererSettings
{
    public float HeightOffset { get; init; } = 0.06f;

    /// <summary>Each pass halves the stretches of the line, so that it follows the ground, and goes under no bridge's planks.</summary>
    public int SampleRate { get; init; } = 3;

    /// <summary>The line goes for good when the player is this near; 0 never ends it.</summary>
    public float StopDistance { get; init; } = 1.5f;

    /// <summary>A way that ends further from the goal than this does not count as one.</summary>
    public float PartialPathCheckDistance { get; init; } = 1;

    /// <summary>Where no way leads to the goal itself, spots this far around it are tried.</summary>
    public float ComplexPointSearchRadius { get; init; } = 2.5f;

    /// <summary>Within the search radius and this much more the line is straight if nothing stands between.</summary>
    public float DirectPathDistanceOffset { get; init; } = 1;

    public uint ColliderLayerMask { get; init; } = Layers.Solid;
}
