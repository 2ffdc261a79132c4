using System.Numerics;

namespace Engine;

/// <summary>How an effect looks and moves. Pairs are the least and the most of what each particle draws for itself.</summary>
public sealed record ParticleLook
{
    public ParticleShape Shape { get; init; }

    /// <summary>Particles a second while it plays.</summary>
    public float Rate { get; init; }

    /// <summary>Particles at the start of each round.</summary>
    public int Burst { get; init; }

    /// <summary>Seconds of one round.</summary>
    public float Duration { get; init; } = 1;

    public bool Loops { get; init; }

    /// <summary>Plays as soon as its object is switched on.</summary>
    public bool PlaysAtOnce { get; init; } = true;

    public Vector2 Lifetime { get; init; } = new(0.6f, 1);
    public Vector2 Speed { get; init; } = new(0.5f, 1);
    public Vector2 Size { get; init; } = new(0.1f, 0.2f);

    /// <summary>The particles start within this box around the object, half of it to each side.</summary>
    public Vector3 Spread { get; init; }

    /// <summary>How much their way differs from straight up: 0 not at all, 1 to all sides.</summary>
    public float Cone { get; init; } = 0.5f;

    /// <summary>Metres per second that are added each second.</summary>
    public Vector3 Pull { get; init; } = new(0, -3, 0);

    /// <summary>The share of its speed that a particle loses in a second.</summary>
    public float Drag { get; init; }

    /// <summary>Degrees per second.</summary>
    public float Spin { get; init; }

    public Color Color { get; init; } = Color.White;

    /// <summary>If opaque, each particle takes a colour somewhere between the first one and this.</summary>
    public Color OtherColor { get; init; } = Color.Clear;

    /// <summary>The colour at the end of its life.</summary>
    public Color EndColor { get; init; } = Color.Clear;

    /// <summary>The size at the end of its life, as a share of the first one.</summary>
    public float EndSize { get; init; } = 1;

    /// <summary>Each begins turned like the object, as one sees it from above.</summary>
    public bool TurnsWithObject { get; init; }

    public int Most { get; init; } = 200;

    /// <summary>Particles stay behind when the object moves on.</summary>
    public bool IsInWorld { get; init; } = true;
}
