namespace Content.Art.Effects;

/// <summary>The small fireworks of earning and building.</summary>
internal static class EconomyEffects
{
    private static readonly Color Gold = Color.Hex(0xFFC83A);

    /// <summary>Carries stars, one in each particle. All live equally long, and each flies on as an icon where it ends.</summary>
    public static Template Stars { get; } = new("Stars", one =>
    {
        var particles = one.Add(new ParticleEmitter(new()
        {
            Shape = ParticleShape.Star,
            PlaysAtOnce = false,
            Lifetime = new(0.8f),
            Most = 64,
            Speed = new(3, 5),
            Size = new(0.35f, 0.5f),
            Cone = 0.35f,
            Pull = new(0, -5, 0),
            Spin = 180, Color = Gold, EndColor = Gold,
        }));
        one.Add(new IncomePoolableParticle { Particle = particles });
    });

    /// <summary>Shines up around a price while somebody pays.</summary>
    public static Template Paying { get; } = new("Paying", one => one.Add(new ParticleEmitter(new()
    {
        Shape = ParticleShape.Soft,
        Rate = 14,
        Loops = true,
        Lifetime = new(0.7f, 1.1f),
        Speed = new(0.8f, 1.6f),
        Size = new(0.08f, 0.18f),
        Spread = new(2, 0, 2),
        Cone = 0,
        Pull = default,
        Color = Gold, EndColor = Gold.WithOpacity(0),
    })));

    /// <summary>Glimmers over what waits to be picked up.</summary>
    public static ParticleLook Waiting { get; } = new()
    {
        Shape = ParticleShape.Star,
        Loops = true,
        Rate = 4,
        Lifetime = new(0.9f, 1.4f),
        Speed = new(0.7f, 1.2f),
        Size = new(0.28f, 0.45f),
        Spread = new(1, 0, 1),
        Cone = 0,
        Pull = default,
        Spin = 90, Color = Color.Hex(0xFFF8DC), EndColor = Color.Hex(0xFFF1C4).WithOpacity(0), EndSize = 0.4f,
    };

    /// <summary>Dust and sparks when something comes to stand.</summary>
    public static Template Placed { get; } = new("Placed", one => one.Add(new ParticleEmitter(new()
    {
        Shape = ParticleShape.Star,
        Burst = 14,
        Lifetime = new(0.6f, 1),
        Speed = new(2.5f, 4.5f),
        Size = new(0.15f, 0.3f),
        Spread = new(1.5f, 0.2f, 1.5f),
        Cone = 0.8f,
        Pull = new(0, -6, 0),
        Spin = 240, Color = Color.Hex(0xFFF1C4), EndColor = Gold.WithOpacity(0),
    })));

    /// <summary>Shoots up beside what was dear, in the colours of one time after the other.</summary>
    public static ParticleLook[] Confetti { get; } = [Shot(0xFFC83A, 0xE0559A), Shot(0x39B8E8, 0xFFF3C8), Shot(0xFF7BA8, 0x8ED04B)];

    /// <summary>A glint where a ware comes to lie.</summary>
    public static Template Appearing { get; } = Puff("Appearing", new()
    {
        Shape = ParticleShape.Star,
        Burst = 4,
        Lifetime = new(0.35f, 0.55f),
        Speed = new(0.8f, 1.5f),
        Size = new(0.12f, 0.2f),
        Spread = new(0.4f, 0.2f, 0.4f),
        Cone = 0.9f,
        Pull = default,
        Spin = 180, Color = Color.Hex(0xFFF8DC), EndColor = Gold.WithOpacity(0),
    });

    /// <summary>What is left of a ware that was used up or thrown away.</summary>
    public static Template Vanishing { get; } = Puff("Vanishing", new()
    {
        Shape = ParticleShape.Soft,
        Burst = 5,
        Lifetime = new(0.3f, 0.5f),
        Speed = new(0.5f, 1),
        Size = new(0.16f, 0.3f),
        Spread = new(0.3f, 0.2f, 0.3f),
        Cone = 0.9f,
        Pull = default,
        Color = Color.Hex(0xFFF8EC, 0.7f), EndColor = Color.Hex(0xFFF8EC).WithOpacity(0),
    });

    /// <summary>Chips fly when a plank leaves the saw.</summary>
    public static Template Sawn { get; } = Puff("Sawn", new()
    {
        Shape = ParticleShape.Chip,
        Burst = 20,
        Lifetime = new(0.5f, 0.9f),
        Speed = new(2.4f, 4.2f),
        Size = new(0.12f, 0.26f),
        Cone = 0.6f,
        Spin = 360,
        Color = Color.Hex(0xF7D7A2), EndColor = Color.Hex(0xD59A5C),
    });

    /// <summary>From the blade of a saw at work.</summary>
    public static ParticleLook Sawdust { get; } = new()
    {
        Shape = ParticleShape.Chip,
        PlaysAtOnce = false,
        Loops = true,
        Rate = 40,
        Lifetime = new(0.4f, 0.8f),
        Speed = new(1.5f, 3),
        Size = new(0.05f, 0.1f),
        Cone = 0.7f,
        Spin = 300,
        Color = Color.Hex(0xF2C88E), EndColor = Color.Hex(0xD59A5C),
    };

    private static ParticleLook Shot(uint color, uint other) => new()
    {
        Shape = ParticleShape.Chip,
        Burst = 46,
        Duration = 0.15f,
        Lifetime = new(1.3f, 2.2f),
        Speed = new(6, 10),
        Size = new(0.16f, 0.28f),
        Cone = 0.35f,
        Pull = new(0, -5, 0),
        Drag = 1.6f,
        Spin = 420,
        Color = Color.Hex(color), OtherColor = Color.Hex(other),
    };

    private static Template Puff(string name, ParticleLook look) => new(name, one => one.Add(new ParticleEmitter(look)));
}
