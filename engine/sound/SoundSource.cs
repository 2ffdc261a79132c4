using System.Numerics;

namespace Engine;

/// <summary>One thing in the world that can sound. It is made once and used again; what changes while it plays is heard at once.</summary>
public sealed class SoundSource
{
    public SoundClip? Clip { get; set; }
    public SoundGroup? Group { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }

    /// <summary>A loop may sound so much higher or lower each time round, and nobody notices that it is one.</summary>
    public float Sway { get; set; }

    /// <summary>When too many sound at once, the highest number gives way first.</summary>
    public int Priority { get; set; } = 128;

    /// <summary>So many decibels the groups that step back are quieter while it is heard.</summary>
    public float Leads { get; set; }

    public Vector3 Position { get; set; }

    /// <summary>0 sounds the same everywhere, 1 comes wholly from its position.</summary>
    public float SpatialBlend { get; set; }

    /// <summary>Degrees over which the sound is spread: 0 is a point, 360 comes from all around.</summary>
    public float Spread { get; set; }

    public float MinDistance { get; set; } = 1;
    public float MaxDistance { get; set; } = 500;
    public RollOff RollOff { get; set; }

    internal Voice? Voice;
    public bool IsPlaying => Voice != null;
}
