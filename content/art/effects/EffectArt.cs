namespace Content.Art.Effects;

/// <summary>The small effects of the game by name. Each is an object with a <see cref="ParticleEmitter"/>.</summary>
public sealed class EffectArt
{
    private static readonly Color Dust = Color.Hex(0xF6E3C4), Leaf = Color.Hex(0x8DB95A), Wood = Color.Hex(0xC08A5A), Gold = Color.Hex(0xFFCF4D), Rose = Color.Hex(0xEE7F86);

    private static readonly Dictionary<string, ParticleLook> Looks = new()
    {
        // Under the feet, one kind for each ground. They go on while somebody walks.
        ["steps_earth"] = Steps(Dust, 0.85f),
        ["steps_sand"] = Steps(Color.Hex(0xFFF3D8), 0.9f),
        ["steps_grass"] = Steps(Leaf, 0.8f) with { Shape = ParticleShape.Leaf, Size = new(0.05f, 0.09f), Spin = 360, Pull = new(0, -4, 0), Speed = new(0.8f, 1.3f), EndSize = 1 },
        ["steps_water"] = Steps(Color.Hex(0xBFE4F0), 0.8f) with { Shape = ParticleShape.Drop, Size = new(0.05f, 0.1f), Pull = new(0, -6, 0), Speed = new(1, 1.8f), EndSize = 0.6f },

        ["footprints"] = new()
        {
            Shape = ParticleShape.Footprint, TurnsWithObject = true, PlaysAtOnce = false, Lifetime = new(5, 6), Speed = new(0), Size = new(0.3f), Pull = default,
            Color = Color.Hex(0x5A3C26, 0.45f), EndColor = Color.Hex(0x5A3C26, 0),
        },
        ["run_trail"] = Steps(Dust, 0.9f) with { Rate = 18, Lifetime = new(0.9f, 1.6f), Size = new(0.3f, 0.5f), Spread = new(0.3f, 0, 0.3f), EndSize = 2.4f },

        // What flies off when something is hit, and when it bursts.
        ["hit_wood"] = Chips(Wood, 9), ["burst_wood"] = Chips(Wood, 26) with { Speed = new(2, 4.5f) },
        ["hit_leaves"] = Leaves(8), ["burst_leaves"] = Leaves(24) with { Speed = new(1.5f, 3.5f) },
        ["hit_stone"] = Chips(Color.Hex(0xBDB2A6), 8), ["burst_stone"] = Chips(Color.Hex(0xBDB2A6), 24) with { Speed = new(2, 4.2f) },
        ["hit_straw"] = Chips(Color.Hex(0xF3CB68), 10), ["burst_straw"] = Chips(Color.Hex(0xF3CB68), 28) with { Speed = new(1.5f, 3.5f) },
        ["hit_slag"] = Mixed(0x8A8FA3, 0xFFA642, 9), ["burst_slag"] = Mixed(0x8A8FA3, 0xFFA642, 26),
        ["hit_marble"] = Mixed(0xFFFFFF, 0xC5C6D6, 9), ["burst_marble"] = Mixed(0xFFFFFF, 0xC5C6D6, 26),
        ["hit_brick"] = Mixed(0xC48F76, 0x4C8C48, 9), ["burst_brick"] = Mixed(0xC48F76, 0x4C8C48, 26),
        ["hit_bark"] = Mixed(0x8A6450, 0xF0CF9C, 9), ["burst_bark"] = Mixed(0x5E4232, 0xC08A5A, 30),
        ["hit_twigs"] = Mixed(0xFBE6C0, 0xD9803F, 9), ["burst_twigs"] = Mixed(0xFBE6C0, 0xD9803F, 26),
        ["hit_planks"] = Mixed(0xB9A08A, 0xE0B27A, 9), ["burst_planks"] = Mixed(0xB9A08A, 0xE0B27A, 26),
        ["hit_limestone"] = Mixed(0xD2C8B4, 0xA9A597, 9), ["burst_limestone"] = Mixed(0xD2C8B4, 0xA9A597, 30),
        ["hit_statue"] = Mixed(0xFFFFFF, 0x9DB97C, 9), ["burst_statue"] = Mixed(0xFFFFFF, 0x9DB97C, 26),
        ["hit_ivy"] = Mixed(0xFFE04F, 0xE8653A, 10, ParticleShape.Leaf), ["burst_ivy"] = Floating(0xFFE04F, 0xE8653A, 30),
        ["hit_glaze"] = Mixed(0x4CC6CC, 0xFFF1D9, 9), ["burst_glaze"] = Mixed(0x4CC6CC, 0xFFF1D9, 26),
        ["hit_honey"] = Mixed(0xFFCF4D, 0xE09A2E, 9, ParticleShape.Drop), ["burst_honey"] = Mixed(0xFFCF4D, 0xE09A2E, 26, ParticleShape.Drop),
        ["hit_crystal"] = Mixed(0xB48CF0, 0xB8F5F2, 10, ParticleShape.Star), ["burst_crystal"] = Mixed(0xB48CF0, 0xB8F5F2, 30, ParticleShape.Star),
        ["hit_petals"] = Floating(0xD93A4E, 0xFFC4D6, 10), ["burst_petals"] = Floating(0xD93A4E, 0xFFC4D6, 30),
        ["hit_reeds"] = Mixed(0xFFFFFF, 0xFFF6DC, 12, ParticleShape.Leaf), ["burst_reeds"] = Floating(0xFFF6DC, 0xFFFFFF, 28),
        ["hit_cloth"] = Floating(0xC98672, 0xFFF1D9, 8, ParticleShape.Chip), ["burst_cloth"] = Floating(0xC98672, 0xFFF1D9, 24, ParticleShape.Chip),
        ["hit_ribbon"] = Floating(0xD93A4E, 0xFFCF4D, 12, ParticleShape.Chip), ["burst_ribbon"] = Floating(0xF58BB2, 0x7FD0F0, 60, ParticleShape.Chip),

        ["crumble"] = new() // one of its stages is over
        {
            Burst = 8, Duration = 0.1f, Lifetime = new(0.45f, 0.8f), Speed = new(0.6f, 1.5f), Size = new(0.3f, 0.55f), Spread = new(0.8f, 0.3f, 0.8f), Cone = 0.9f,
            Pull = new(0, 0.3f, 0), Drag = 2.5f, Color = Dust.WithOpacity(0.8f), EndSize = 1.6f,
        },

        // A place pops up, a horse appears, something is done.
        ["poof"] = new()
        {
            Burst = 18, Duration = 0.2f, Lifetime = new(0.45f, 0.8f), Speed = new(1, 2.4f), Size = new(0.5f, 0.9f), Spread = new(1.6f, 0.2f, 1.6f), Cone = 0.9f,
            Pull = new(0, 0.6f, 0), Drag = 3, Color = Color.Hex(0xFFF4E0, 0.85f), EndSize = 1.5f,
        },
        ["stars"] = new()
        {
            Shape = ParticleShape.Star, Burst = 14, Duration = 0.2f, Lifetime = new(0.6f, 1), Speed = new(2, 3.6f), Size = new(0.18f, 0.32f), Cone = 0.6f, Spin = 240,
            Pull = new(0, -4.5f, 0), Color = Gold, EndColor = Gold.WithOpacity(0), EndSize = 0.5f,
        },
        ["hearts"] = new()
        {
            Shape = ParticleShape.Heart, Rate = 4, Duration = 1.6f, Lifetime = new(0.9f, 1.3f), Speed = new(0.5f, 0.9f), Size = new(0.18f, 0.3f), Spread = new(0.5f, 0.1f, 0.5f), Cone = 0.25f,
            Pull = default, Color = Rose, EndColor = Rose.WithOpacity(0), EndSize = 1.2f,
        },
        ["petal_burst"] = new()
        {
            Shape = ParticleShape.Leaf, Burst = 70, Duration = 0.3f, Lifetime = new(1.8f, 3), Speed = new(1.5f, 3.5f), Size = new(0.16f, 0.28f), Spread = new(1.4f, 1, 1.4f), Cone = 1, Spin = 220,
            Pull = new(0.3f, -1.2f, 0), Drag = 1.4f, Color = Color.Hex(0xFFD3E0), OtherColor = Color.Hex(0xFFFFFF),
        },
        ["petal_gust"] = new()
        {
            Shape = ParticleShape.Leaf, Rate = 60, Duration = 4, Lifetime = new(1.4f, 2.4f), Speed = new(0.4f, 1.4f), Size = new(0.16f, 0.28f), Spread = new(1, 1, 1), Cone = 1, Spin = 220,
            Pull = new(0.6f, -0.8f, 0), Drag = 0.8f, Color = Color.Hex(0xFFB9CE), OtherColor = Color.Hex(0xFFFFFF),
        },
        ["confetti"] = new()
        {
            Shape = ParticleShape.Chip, Burst = 60, Duration = 0.3f, Lifetime = new(1.2f, 2.2f), Speed = new(3, 6), Size = new(0.09f, 0.15f), Cone = 0.5f, Spin = 500,
            Pull = new(0, -4, 0), Drag = 1.2f, Color = Gold, OtherColor = Color.Hex(0xC060C0),
        },

        // Over people's heads: glad, cross, or with something to tell.
        ["glad"] = new()
        {
            PlaysAtOnce = false, Shape = ParticleShape.Heart, Rate = 5, Duration = 0.8f, Lifetime = new(0.8f, 1.1f), Speed = new(0.6f, 0.9f), Size = new(0.2f, 0.32f),
            Spread = new(0.5f, 0.1f, 0.1f), Cone = 0.2f, Pull = default, Color = Rose, EndColor = Rose.WithOpacity(0),
        },
        ["cross"] = new()
        {
            PlaysAtOnce = false, Rate = 14, Duration = 0.9f, Lifetime = new(0.5f, 0.8f), Speed = new(0.8f, 1.3f), Size = new(0.2f, 0.34f), Spread = new(0.3f, 0.1f, 0.1f), Cone = 0.6f,
            Pull = new(0, 0.5f, 0), Drag = 2, Color = Color.Hex(0xD9534A, 0.9f), EndColor = Color.Hex(0xFFF4E0, 0), EndSize = 1.8f,
        },
        ["news"] = new()
        {
            Shape = ParticleShape.Star, Rate = 1.5f, Loops = true, Lifetime = new(1, 1.2f), Speed = new(0.35f, 0.45f), Size = new(0.3f, 0.4f), Cone = 0.1f, Spin = 60,
            Pull = default, Color = Gold, EndColor = Gold.WithOpacity(0), EndSize = 0.7f,
        },

        // What a burst of something earned looks like before it flies to the bar.
        ["coins"] = Earned(Gold), ["earned_stars"] = Earned(Gold) with { Shape = ParticleShape.Star }, ["earned_wood"] = Earned(Wood) with { Shape = ParticleShape.Chip },

        // These go on for as long as they play.
        ["wished"] = new() // from a spot where something is fetched or brought for a guest, in his colour
        {
            Rate = 16, Loops = true, Lifetime = new(0.8f, 1.3f), Speed = new(0.7f, 1.2f), Size = new(0.12f, 0.22f), Spread = new(1.7f, 0, 1.7f), Cone = 0.05f,
            Pull = default, EndSize = 0.2f,
        },
        ["sparkle"] = new()
        {
            Shape = ParticleShape.Star, Rate = 7, Loops = true, Lifetime = new(0.5f, 0.9f), Speed = new(0.1f, 0.3f), Size = new(0.1f, 0.2f), Spread = new(1.3f, 1, 1.3f), Cone = 1,
            Pull = default, Spin = 90, Color = Color.Hex(0xFFF0B8), EndColor = Color.Hex(0xFFF0B8, 0), EndSize = 0.3f,
        },
        ["splash"] = new()
        {
            Shape = ParticleShape.Drop, Rate = 36, Loops = true, Lifetime = new(0.4f, 0.6f), Speed = new(1, 1.8f), Size = new(0.06f, 0.11f), Spread = new(0.3f, 0, 0.3f), Cone = 0.35f,
            Pull = new(0, -7, 0), Color = Color.Hex(0xA8DDF0), EndSize = 0.7f,
        },
        ["bubbles"] = new()
        {
            Shape = ParticleShape.Ring, Rate = 12, Loops = true, Lifetime = new(0.9f, 1.6f), Speed = new(0.3f, 0.7f), Size = new(0.08f, 0.2f), Spread = new(1.4f, 0.6f, 1), Cone = 0.3f,
            Pull = new(0, 0.2f, 0), Color = Color.Hex(0xF2FBFF, 0.9f), EndSize = 1.3f,
        },
        ["dirt"] = new()
        {
            Rate = 9, Loops = true, Lifetime = new(0.7f, 1.2f), Speed = new(0.1f, 0.3f), Size = new(0.2f, 0.4f), Spread = new(0.8f, 0.8f, 1.4f), Cone = 1,
            Pull = new(0, -0.2f, 0), Color = Color.Hex(0x9B7350, 0.5f), EndSize = 1.4f,
        },
        ["seeds"] = new() // drift through the air above the meadows
        {
            Rate = 5, Loops = true, Lifetime = new(4, 7), Speed = new(0.15f, 0.45f), Size = new(0.07f, 0.13f), Spread = new(26, 14, 5), Cone = 1,
            Pull = new(0.05f, 0.01f, 0.03f), Color = Color.Hex(0xFFFBEA, 0.85f), EndSize = 0.8f,
        },
        ["falling_leaves"] = new() // through that of the forest
        {
            Shape = ParticleShape.Leaf, Rate = 2.5f, Loops = true, Lifetime = new(4, 7), Speed = new(0.15f, 0.45f), Size = new(0.12f, 0.2f), Spread = new(22, 12, 5),
            Cone = 1, Pull = new(0.1f, -0.16f, 0.03f), Spin = 140, Color = Color.Hex(0xF0C04F), OtherColor = Color.Hex(0xDB7A45),
        },
        ["petals"] = new() // and through that of the garden
        {
            Shape = ParticleShape.Leaf, Rate = 4, Loops = true, Lifetime = new(4, 7), Speed = new(0.15f, 0.45f), Size = new(0.08f, 0.14f), Spread = new(22, 12, 5),
            Cone = 1, Pull = new(0.12f, -0.08f, 0.03f), Spin = 120, Color = Color.Hex(0xFFD3E0), OtherColor = Color.White,
        },
        ["rain"] = new()
        {
            Shape = ParticleShape.Streak, Rate = 240, Loops = true, Lifetime = new(0.5f, 0.7f), Speed = new(0), Size = new(0.35f, 0.6f), Spread = new(6, 1, 1.4f), Cone = 0,
            Pull = new(0, -16, 0), Color = Color.Hex(0xA9C4E4, 0.7f), EndColor = Color.Hex(0xA9C4E4, 0.7f), Most = 400,
        },
        ["glow"] = new()
        {
            Rate = 5, Loops = true, Lifetime = new(1, 1.4f), Speed = new(0.2f, 0.4f), Size = new(0.3f, 0.5f), Spread = new(1.6f, 0, 1.6f), Cone = 0.1f,
            Pull = default, Color = Color.Hex(0xFFE9A8, 0.6f), EndSize = 0.6f,
        },
    };

    public Template this[string name] => Make(name, LookOf(name));

    public static ParticleLook LookOf(string name) => Looks.GetValueOrDefault(name) ?? throw new ArgumentException($"There is no effect {name}.");

    private static Template Make(string name, ParticleLook look) => new(name, one => one.Add(new ParticleEmitter(look)));

    private static ParticleLook Steps(Color color, float opacity) => new()
    {
        Rate = 9, Loops = true, PlaysAtOnce = false, Lifetime = new(0.35f, 0.6f), Speed = new(0.3f, 0.6f), Size = new(0.14f, 0.26f), Spread = new(0.2f, 0, 0.2f), Cone = 0.6f,
        Pull = default, Drag = 2, Color = color.WithOpacity(opacity), EndSize = 1.6f,
    };

    private static ParticleLook Chips(Color color, int count) => new()
    {
        Shape = ParticleShape.Chip, Burst = count, Duration = 0.1f, Lifetime = new(0.35f, 0.7f), Speed = new(1.5f, 3), Size = new(0.08f, 0.18f), Spread = new(0.4f, 0.4f, 0.4f), Cone = 0.7f,
        Pull = new(0, -9, 0), Spin = 700, Color = color, EndColor = color, EndSize = 0.4f,
    };

    private static ParticleLook Mixed(uint one, uint other, int count, ParticleShape shape = ParticleShape.Chip) =>
        Chips(Color.Hex(one), count) with
        {
            Shape = shape,
            OtherColor = Color.Hex(other),
            Size = new(0.24f, 0.42f),
            Lifetime = new(0.6f, 0.95f),
            Speed = new(4, 5.6f),
            Cone = 0.45f,
        };

    private static ParticleLook Floating(uint one, uint other, int count, ParticleShape shape = ParticleShape.Leaf) =>
        Leaves(count) with
        {
            Shape = shape,
            Color = Color.Hex(one),
            OtherColor = Color.Hex(other),
            EndColor = Color.Clear,
            Size = new(0.26f, 0.4f),
            Speed = new(3.4f, 5.4f),
        };

    private static ParticleLook Leaves(int count) => Chips(Leaf, count) with
    {
        Shape = ParticleShape.Leaf,
        Lifetime = new(0.6f, 1.2f),
        Size = new(0.14f, 0.26f),
        Pull = new(0, -3, 0),
        Drag = 1.5f,
        EndSize = 0.7f,
        OtherColor = Color.Hex(0x5F9A4A),
    };

    private static ParticleLook Earned(Color color) => new()
    {
        Shape = ParticleShape.Disc, PlaysAtOnce = false, Lifetime = new(0.55f, 0.9f), Speed = new(2.5f, 3.6f), Size = new(0.2f, 0.26f), Cone = 0.4f, Pull = new(0, -7, 0), Color = color, EndColor = color,
    };
}
