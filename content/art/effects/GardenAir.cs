namespace Content.Art.Effects;

/// <summary>What is in the air of the garden, and goes on for as long as its thing is there.</summary>
public static class GardenAir
{
    private static readonly ParticleLook Endless = new() { Loops = true, Pull = default, Most = 60 };

    public static readonly ParticleLook Petals = Endless with
    {
        Shape = ParticleShape.Leaf,
        Rate = 2.5f,
        Lifetime = new(2.6f, 3.4f),
        Speed = new(0.1f, 0.3f),
        Size = new(0.12f, 0.18f),
        Spread = new(3, 0.4f, 3),
        Cone = 1,
        Pull = new(0.25f, -0.6f, 0.1f),
        Drag = 0.5f,
        Spin = 160,
        Color = Color.Hex(0xFFC4D6),
        OtherColor = Color.White,
    };

    public static readonly ParticleLook Butterflies = Endless with
    {
        Shape = ParticleShape.Heart,
        Rate = 1.1f,
        Lifetime = new(3, 5),
        Speed = new(0.3f, 0.6f),
        Size = new(0.14f, 0.2f),
        Spread = new(4, 0.5f, 2.5f),
        Cone = 1,
        Spin = 200,
        Color = Color.Hex(0xFFE04F),
        OtherColor = Color.Hex(0x9CC4FF),
    };

    public static readonly ParticleLook Bees = Endless with
    {
        Shape = ParticleShape.Disc,
        Rate = 7,
        Lifetime = new(1, 1.8f),
        Speed = new(0.5f, 1),
        Size = new(0.06f, 0.09f),
        Spread = new(2.4f, 0.4f, 0.6f),
        Cone = 1,
        Color = Color.Hex(0xFFD23F),
        OtherColor = Color.Hex(0x7A5A20),
    };

    public static readonly ParticleLook Embers = Endless with
    {
        Rate = 12,
        Lifetime = new(0.5f, 1.1f),
        Speed = new(0.5f, 1.1f),
        Size = new(0.12f, 0.42f),
        Spread = new(0.45f, 0.1f, 0.3f),
        Cone = 0.2f,
        Color = Color.Hex(0xFFD36B),
        EndColor = Color.Hex(0xFF5A1F, 0),
        EndSize = 0.2f,
    };

    public static readonly ParticleLook Smoke = Endless with
    {
        Rate = 3,
        Lifetime = new(2.5f, 3.5f),
        Speed = new(0.5f, 0.8f),
        Size = new(0.6f, 0.9f),
        Spread = new(0.4f, 0, 0.3f),
        Cone = 0.15f,
        Pull = new(0.2f, 0, 0.1f),
        Color = Color.Hex(0xEFE8E4, 0.7f),
        EndSize = 2.6f,
    };

    public static readonly ParticleLook Steam = Smoke with
    {
        Rate = 4,
        Lifetime = new(1.8f, 2.6f),
        Speed = new(0.2f, 0.4f),
        Spread = new(3.6f, 0, 2),
        Color = Color.Hex(0xFFFFFF, 0.4f),
        EndSize = 2,
    };

    /// <summary>Seen from afar, over walls and hedges.</summary>
    public static readonly ParticleLook Vapour = Smoke with { Rate = 4, Lifetime = new(3, 4.5f), Color = Color.Hex(0xFFFFFF, 0.75f), EndSize = 3.4f };

    public static readonly ParticleLook Bubbles = EffectArt.LookOf("bubbles") with { Rate = 9, Spread = new(3.6f, 0, 2) };

    public static readonly ParticleLook Spray = Endless with
    {
        Rate = 26,
        Lifetime = new(0.4f, 0.7f),
        Speed = new(0.8f, 1.5f),
        Size = new(0.1f, 0.26f),
        Spread = new(2.4f, 0, 0.3f),
        Cone = 0.5f,
        Pull = new(0, -4, 0),
        Color = Color.Hex(0xF2FDFF),
    };

    public static readonly ParticleLook Mist = Spray with { Rate = 16, Size = new(0.3f, 0.7f), Spread = new(3.2f, 0, 0.3f) };

    public static readonly ParticleLook Jet = Spray with
    {
        Shape = ParticleShape.Disc,
        Rate = 70,
        Lifetime = new(0.9f, 1.05f),
        Speed = new(2.6f, 3.1f),
        Size = new(0.06f, 0.12f),
        Spread = new(1, 0, 1),
        Cone = 0.3f,
        Pull = new(0, -7.5f, 0),
        Color = Color.Hex(0xD8F7FA),
        Most = 90,
    };
}
