namespace Engine;

/// <summary>How finely a world is drawn. All that a slower machine goes without stands here.</summary>
public sealed record Quality(string Name)
{
    /// <summary>From the lowest to the highest.</summary>
    public static IReadOnlyList<Quality> Levels { get; } =
    [
        new("low") { Sharpness = 0.7f },
        new("medium") { Sharpness = 0.85f },
        new("high"),
    ];

    /// <summary>How finely the world is drawn: 1 gives each pixel of the window its own, 0.5 one to four. The interface stays as fine as ever.</summary>
    public float Sharpness { get; init; } = 1;
}
