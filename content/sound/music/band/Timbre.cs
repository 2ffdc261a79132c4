namespace Content.Sounds;

/// <summary>How a blown or bowed instrument sounds.</summary>
/// <param name="Harmonics">The volumes of 1, 2, 3... times the pitch.</param>
public sealed record Timbre(params float[] Harmonics)
{
    /// <summary>Noise that follows the pitch.</summary>
    public Peak Breath { get; init; }

    /// <summary>Noise that stays where it is.</summary>
    public Peak Air { get; init; }

    /// <summary>What rings along in the instrument's body, and how much is heard past it.</summary>
    public Peak[] Body { get; init; } = [];

    public float Itself { get; init; } = 1;

    /// <summary>The hertz above which it grows soft.</summary>
    public float Ceiling { get; init; } = 12_000;

    /// <summary>A rich tone; the higher the slope, the softer.</summary>
    public static float[] Rich(int harmonics, double slope) => [.. Enumerable.Range(1, harmonics).Select(n => (float)Math.Pow(n, -slope))];
}

/// <summary>A part of the spectrum that is brought out.</summary>
public readonly record struct Peak(float Hertz, float Sharpness, float Volume);
