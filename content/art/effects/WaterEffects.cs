namespace Content.Art.Effects;

/// <summary>Water, foam and steam around the horses of guests. All of them wait until they are played.</summary>
internal static class WaterEffects
{
    private static readonly Color Blue = Color.Hex(0x8FD4F2), Pale = Color.Hex(0xE2F6FF), White = Color.Hex(0xFFFFFF);

    private static readonly ParticleLook Drops = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Drop, Size = new(0.08f, 0.15f), Pull = new(0, -9, 0),
        Color = Blue, OtherColor = Pale, EndColor = Pale.WithOpacity(0.6f), EndSize = 0.7f,
    };

    /// <summary>Its object has to hang upside down.</summary>
    public static readonly ParticleLook Shower = Drops with
    {
        Shape = ParticleShape.Streak,
        Loops = true,
        Rate = 300,
        Lifetime = new(0.42f, 0.62f),
        Speed = new(1.8f, 3),
        Size = new(0.32f, 0.55f),
        Spread = new(0.45f, 0, 0.6f),
        Cone = 0.3f,
    };

    /// <summary>What the shower throws off the horse's back.</summary>
    public static readonly ParticleLook Spray = Drops with
    {
        Loops = true,
        Rate = 70,
        Lifetime = new(0.45f, 0.7f),
        Speed = new(1.2f, 2.4f),
        Spread = new(0.5f, 0.2f, 1.3f),
        Cone = 0.75f,
    };

    /// <summary>Where the shower drums on the floor.</summary>
    public static readonly ParticleLook Patter = Spray with { Rate = 90, Lifetime = new(0.25f, 0.4f), Speed = new(1, 1.8f), Spread = new(1.5f, 0, 2), Cone = 0.35f };

    /// <summary>What a wet horse shakes off.</summary>
    public static readonly ParticleLook Shaken = Drops with
    {
        Duration = 0.9f,
        Rate = 200,
        Size = new(0.09f, 0.19f),
        Lifetime = new(0.5f, 0.8f),
        Speed = new(2.6f, 4.6f),
        Spread = new(0.4f, 0.6f, 1.7f),
        Cone = 0.85f,
    };

    public static readonly ParticleLook Slosh = Drops with
    {
        Loops = true,
        Rate = 40,
        Lifetime = new(0.3f, 0.5f),
        Speed = new(1.2f, 2.2f),
        Spread = new(1, 0, 0.3f),
        Cone = 0.3f,
    };

    /// <summary>From the spout of a pump.</summary>
    public static readonly ParticleLook Gush = Drops with
    {
        Loops = true,
        Rate = 60,
        Lifetime = new(0.3f, 0.36f),
        Speed = new(0.05f, 0.25f),
        Spread = new(0.08f, 0, 0.08f),
        Cone = 1,
    };

    /// <summary>From a tap that does not close, all day long.</summary>
    public static readonly ParticleLook Dripping = Gush with { PlaysAtOnce = true, Rate = 2, Lifetime = new(0.42f), Size = new(0.16f), Spread = default };

    /// <summary>From the muzzle of a horse that drinks.</summary>
    public static readonly ParticleLook Sips = Slosh with { Rate = 14, Spread = new(0.3f, 0, 0.2f), Speed = new(0.8f, 1.5f) };

    /// <summary>From a pipe that has burst: an arc that is seen from across the yard.</summary>
    public static readonly ParticleLook Leak = Drops with
    {
        Loops = true,
        Rate = 130,
        Lifetime = new(1.1f, 1.35f),
        Speed = new(5, 6),
        Size = new(0.13f, 0.26f),
        Cone = 0.1f,
    };

    /// <summary>From a spring that has just been dug out: higher than a rider on his horse.</summary>
    public static readonly ParticleLook Geyser = Leak with
    {
        Rate = 400,
        Most = 700,
        Lifetime = new(1.2f, 1.6f),
        Speed = new(5.4f, 7.4f),
        Size = new(0.12f, 0.26f),
        Spread = new(0.25f, 0, 0.25f),
        Cone = 0.12f,
    };

    /// <summary>From under a wrench.</summary>
    public static readonly ParticleLook Sparks = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Star, Loops = true, Duration = 0.65f, Burst = 7, Lifetime = new(0.3f, 0.55f), Speed = new(1.4f, 2.8f),
        Size = new(0.12f, 0.22f), Cone = 0.9f, Pull = new(0, -4, 0), Spin = 300, Color = Color.Hex(0xFFE27A), EndColor = Color.Hex(0xFF9A3C), EndSize = 0.3f,
    };

    public static readonly ParticleLook Steam = new()
    {
        PlaysAtOnce = false, Duration = 1.3f, Rate = 16, Lifetime = new(1.2f, 1.7f), Speed = new(0.6f, 1.1f), Size = new(0.5f, 0.9f),
        Spread = new(1.6f, 0.3f, 1.8f), Cone = 0.4f, Pull = new(0, 0.35f, 0), Drag = 0.6f, Color = White.WithOpacity(0.3f), EndColor = White.WithOpacity(0),
        EndSize = 2,
    };

    /// <summary>From the chimney of a boiler, all day long.</summary>
    public static readonly ParticleLook Simmer = Steam with
    {
        PlaysAtOnce = true,
        Loops = true,
        Rate = 3,
        Size = new(0.22f, 0.34f),
        Spread = default,
        Cone = 0.15f,
    };

    /// <summary>From a washing place that has broken down.</summary>
    public static readonly ParticleLook Smoke = Steam with
    {
        Loops = true,
        Rate = 11,
        Lifetime = new(1.8f, 2.4f),
        Size = new(0.6f, 1),
        Spread = new(0.3f),
        Color = Color.Hex(0x3E3640, 0.9f),
        EndColor = Color.Hex(0x94898F, 0),
    };

    public static readonly ParticleLook Bubbles = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Bubble, Loops = true, Rate = 13, Lifetime = new(1.4f, 2.6f), Speed = new(0.5f, 1.2f), Size = new(0.1f, 0.32f),
        Spread = new(0.9f, 0.6f, 1.5f), Cone = 0.6f, Pull = new(0, 0.25f, 0), Drag = 0.5f, Color = White, OtherColor = Color.Hex(0xFFD6EE),
        EndColor = Pale.WithOpacity(0.8f), EndSize = 1.3f,
    };

    /// <summary>Over a bubble bath, all day long.</summary>
    public static readonly ParticleLook Bath = Bubbles with { PlaysAtOnce = true, Rate = 4, Lifetime = new(2, 3.2f), Spread = new(0.5f, 0, 0.5f) };

    /// <summary>Flakes of foam that fly from the brush.</summary>
    public static readonly ParticleLook Suds = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Disc, Loops = true, Rate = 22, Lifetime = new(0.5f, 0.9f), Speed = new(0.8f, 1.8f), Size = new(0.09f, 0.2f),
        Spread = new(0.3f, 0.4f, 0.9f), Cone = 0.7f, Pull = new(0, -3.5f, 0), Drag = 1, Color = White, EndColor = White, EndSize = 0.3f,
    };

    /// <summary>Where still water meets the legs of a horse that stands in it.</summary>
    public static readonly ParticleLook Lapping = Suds with
    {
        Rate = 28,
        Lifetime = new(0.9f, 1.5f),
        Speed = new(0.02f, 0.08f),
        Size = new(0.04f, 0.09f),
        Spread = new(0.42f, 0.01f, 0.2f),
        Pull = default,
        EndSize = 1.5f,
        Color = White.WithOpacity(0.8f),
        EndColor = White.WithOpacity(0),
    };

    /// <summary>A bucket of soap has been emptied.</summary>
    public static readonly ParticleLook Lather = Suds with { Loops = false, Rate = 0, Burst = 36, Duration = 0.1f, Speed = new(1.4f, 2.8f) };

    /// <summary>The horse is done.</summary>
    public static readonly ParticleLook Gleam = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Star, Burst = 22, Duration = 0.1f, Lifetime = new(0.7f, 1.2f), Speed = new(1, 2.4f), Size = new(0.2f, 0.4f),
        Spread = new(0.8f, 0.9f, 1.7f), Cone = 0.9f, Pull = new(0, -0.6f, 0), Drag = 2, Spin = 200, Color = Color.Hex(0xFFE27A), OtherColor = White,
        EndColor = Color.Hex(0xFFF3B8, 0.6f), EndSize = 0.1f,
    };

    /// <summary>Keep a muddy horse company, for as long as their object is on.</summary>
    public static readonly ParticleLook Flies = new()
    {
        Shape = ParticleShape.Disc, Loops = true, Rate = 9, Lifetime = new(0.5f, 0.9f), Speed = new(0.8f, 1.5f), Size = new(0.05f, 0.07f), Most = 16,
        Spread = new(0.9f, 0.5f, 1.8f), Cone = 1, Pull = default, Color = Color.Hex(0x3A2E36), EndColor = Color.Hex(0x3A2E36), IsInWorld = false,
    };

    /// <summary>It has liked that.</summary>
    public static readonly ParticleLook Fondness = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Heart, Duration = 0.6f, Rate = 7, Lifetime = new(1, 1.4f), Speed = new(0.6f, 1), Size = new(0.18f, 0.3f),
        Spread = new(1.1f, 0.2f, 0.4f), Cone = 0.3f, Pull = default, Color = Color.Hex(0xFF6F91), EndColor = Color.Hex(0xFF9DB4, 0.4f),
    };

    /// <summary>Stays with a washed horse on its way home.</summary>
    public static readonly ParticleLook Shine = Gleam with
    {
        Loops = true,
        Burst = 0,
        Rate = 13,
        Duration = 1,
        Lifetime = new(0.5f, 0.9f),
        Speed = new(0.05f, 0.3f),
        Size = new(0.16f, 0.32f),
        Pull = default,
    };
}
