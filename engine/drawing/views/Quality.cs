namespace Engine;

/// <summary>How finely a world is drawn. All that a slower machine goes without stands here; what one has to see to play is always drawn.</summary>
public sealed record Quality(string Name)
{
    /// <summary>From the lowest to the highest.</summary>
    public static IReadOnlyList<Quality> Levels { get; } =
    [
        new("low") { Sharpness = 0.5f, Samples = 1, SmoothsEdges = true, FinestShape = 3, Shadows = 0, SmallestShadow = float.MaxValue, Grass = 4 },
        new("medium")
        {
            Sharpness = 0.75f, Samples = 1, SmoothsEdges = true, FinestShape = 2, Shadows = 768, HasPlainShadows = true, SoftensShadows = false,
            SmallestShadow = 0.7f, Grass = 2,
        },
        new("high"),
    ];

    /// <summary>How finely the world is drawn: 1 gives each pixel of the window its own, 0.5 one to four. The interface stays as fine as ever.</summary>
    public float Sharpness { get; init; } = 1;

    /// <summary>By how many points each pixel is judged, which smooths all edges. Where no card helps, <see cref="SmoothsEdges"/> takes their place.</summary>
    public int Samples { get; init; } = 4;

    /// <summary>Edges are looked for in the finished picture, which takes far less than several samples, and is nearly as good.</summary>
    public bool SmoothsEdges { get; init; }

    /// <summary>Pixels from side to side of the map of shadows. Without one only a soft spot under each figure is left.</summary>
    public int Shadows { get; init; } = 1536;

    /// <summary>They come from simpler shapes: a few of their pixels more or less are not seen where those are large.</summary>
    public bool HasPlainShadows { get; init; }

    /// <summary>Their edges are looked at from up to eight sides instead of one.</summary>
    public bool SoftensShadows { get; init; } = true;

    /// <summary>Metres from the middle of a thing to its end: what is smaller casts no shadow. Nobody misses that of a coin.</summary>
    public float SmallestShadow { get; init; } = 0.25f;

    /// <summary>Pixels: by so much what is far away may differ from its true shape. Nobody sees one, nor one and a half of those that are drawn.</summary>
    public float FinestShape { get; init; } = 0.95f;

    /// <summary>Only every so many-th blade grows.</summary>
    public int Grass { get; init; } = 1;
}
