namespace GameModules.AudioSystem;

/// <summary>One sound as the game uses it. Silent until it is given a volume.</summary>
public sealed record AudioData
{
    public SoundSet? AudioClip { get; init; }
    /// <summary>The name of the mixer's group that it belongs to.</summary>
    public string? AudioMixerGroup { get; init; }
    public float Volume { get; init; }
    public bool Loop { get; init; }

    /// <summary>The range from which each play draws its pitch, and a loop each time round.</summary>
    public Vector2 Pitch { get; init; } = Vector2.One;

    /// <summary>0 sounds the same everywhere, 1 comes wholly from its place.</summary>
    public float SpatialBlend { get; init; }

    /// <summary>Degrees.</summary>
    public float Spread { get; init; }

    /// <summary>Seconds after its start in which the same sound is not begun again: many at once would only add up to a bang.</summary>
    public float ShortestGap { get; init; }

    /// <summary>So many decibels the music steps back while it is heard.</summary>
    public float Leads { get; init; }

    /// <summary>When there are too many sounds, those with higher numbers give way.</summary>
    public int Priority { get; init; } = 128;
    public float MinSoundDistance { get; init; } = 1;
    public float MaxSoundDistance { get; init; } = 500;
    public RollOff RollOffMode { get; init; }
}
