using System.Numerics;

namespace Engine;

/// <summary>The sun, the sky and the air between. Colours are linear light.</summary>
public sealed record Light
{
    /// <summary>Points toward the sun.</summary>
    public Vector3 Sun { get; init; } = Vector3.Normalize(new(-0.55f, 0.9f, -0.55f));

    public Vector3 SunColor { get; init; } = new(0.82f, 0.68f, 0.48f);
    public Vector3 SkyColor { get; init; } = new(0.39f, 0.42f, 0.52f);

    /// <summary>What the ground throws back from below.</summary>
    public Vector3 GroundColor { get; init; } = new(0.30f, 0.24f, 0.19f);

    public Vector3 HazeColor { get; init; } = new(0.86f, 0.80f, 0.66f);

    /// <summary>How thick the air is: 1 hides what is far beyond the middle of the picture, 0 nothing.</summary>
    public float Haze { get; init; } = 0.25f;

    /// <summary>What the lamps of a land give where they shine brightest. By day nothing.</summary>
    public Vector3 Lamps { get; init; }

    /// <summary>For single things in front of nothing: clear, from the front, without haze.</summary>
    public static Light Studio { get; } = new()
    {
        Sun = Vector3.Normalize(new(-0.4f, 0.8f, -0.6f)),
        SunColor = new(1.0f, 0.84f, 0.64f),
        SkyColor = new(0.46f, 0.5f, 0.58f),
        GroundColor = new(0.36f, 0.30f, 0.24f),
        Haze = 0,
    };

    public static Light Mix(Light from, Light to, float share) => new()
    {
        Sun = Vector3.Normalize(Vector3.Lerp(from.Sun, to.Sun, share)),
        SunColor = Vector3.Lerp(from.SunColor, to.SunColor, share),
        SkyColor = Vector3.Lerp(from.SkyColor, to.SkyColor, share),
        GroundColor = Vector3.Lerp(from.GroundColor, to.GroundColor, share),
        HazeColor = Vector3.Lerp(from.HazeColor, to.HazeColor, share),
        Haze = float.Lerp(from.Haze, to.Haze, share),
        Lamps = Vector3.Lerp(from.Lamps, to.Lamps, share),
    };
}
