namespace Content.Art.Effects;

/// <summary>Sparks, juice, petals and sunshine at the places of the garden. They wait until they are played, unless they say otherwise.</summary>
internal static class GardenEffects
{
    private static readonly Color White = Color.Hex(0xFFFFFF), Gold = Color.Hex(0xFFE27A), Ember = Color.Hex(0xFF7A28), Pink = Color.Hex(0xFF9CC2);

    /// <summary>From one blow of a hammer.</summary>
    public static readonly ParticleLook Sparks = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Star, Burst = 24, Duration = 0.05f, Lifetime = new(0.35f, 0.7f), Speed = new(2.6f, 5.5f),
        Size = new(0.14f, 0.26f), Cone = 0.55f, Pull = new(0, -9, 0), Drag = 1, Color = Color.Hex(0xFFF3B0), OtherColor = Color.Hex(0xFFB030),
        EndColor = Ember, EndSize = 0.3f,
    };

    /// <summary>The light of the same blow.</summary>
    public static readonly ParticleLook Flash = new()
    {
        PlaysAtOnce = false, Burst = 1, Duration = 0.05f, Lifetime = new(0.22f), Speed = default, Size = new(1.3f), Pull = default,
        Color = Color.Hex(0xFFD070, 0.9f), EndColor = Ember.WithOpacity(0), EndSize = 0.5f,
    };

    /// <summary>A hot shoe meets the hoof.</summary>
    public static readonly ParticleLook Hiss = WaterEffects.Steam with
    {
        Duration = 0.6f,
        Rate = 22,
        Size = new(0.3f, 0.5f),
        Spread = new(0.15f),
        Color = White.WithOpacity(0.6f),
    };

    /// <summary>Stays with a new shoe on the way home.</summary>
    public static readonly ParticleLook Glint = WaterEffects.Shine with { PlaysAtOnce = true, Rate = 4, Spread = new(0.2f, 0.05f, 0.2f) };

    /// <summary>Bits of fruit, from the mill or from a horse's mouth.</summary>
    public static readonly ParticleLook Pulp = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Chip, Loops = true, Rate = 22, Lifetime = new(0.5f, 0.8f), Speed = new(1.5f, 2.8f), Size = new(0.1f, 0.18f),
        Spread = new(0.4f, 0, 0.4f), Cone = 0.45f, Pull = new(0, -8, 0), Spin = 300, Color = Color.Hex(0xE5404E), OtherColor = Color.Hex(0xFFE04F),
        EndColor = Color.Hex(0xFFB040), EndSize = 0.6f,
    };

    /// <summary>Around a pot of honey, all day long.</summary>
    public static readonly ParticleLook Bees = new()
    {
        Shape = ParticleShape.Disc, Loops = true, Rate = 4, Lifetime = new(1.2f, 2), Speed = new(0.4f, 0.9f), Size = new(0.08f, 0.11f),
        Spread = new(0.7f, 0.3f, 0.7f), Cone = 1, Pull = new(0, 0.2f, 0), Color = Color.Hex(0xFFC928), EndColor = Color.Hex(0x8A5A1C), EndSize = 0.6f,
    };

    /// <summary>Bees about a muzzle with honey on it.</summary>
    public static readonly ParticleLook Swarm = Bees with { PlaysAtOnce = false, Rate = 22, Size = new(0.1f, 0.14f), Spread = new(1.2f, 0.8f, 1.2f) };

    public static readonly ParticleLook Honey = Pulp with
    {
        Shape = ParticleShape.Drop,
        Size = new(0.14f, 0.24f),
        Spin = 0,
        Color = Color.Hex(0xFFC928),
        OtherColor = Color.Hex(0xF0A020),
    };

    public static readonly ParticleLook Melon = Pulp with
    {
        Rate = 44,
        Speed = new(2, 3.6f),
        Size = new(0.14f, 0.26f),
        OtherColor = Color.Hex(0xFF8A9A),
        EndColor = Color.Hex(0xFF8A9A),
    };

    /// <summary>Spat out in a high arc.</summary>
    public static readonly ParticleLook Pips = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Drop, Rate = 24, Duration = 0.5f, Lifetime = new(0.9f, 1.1f), Speed = new(3.8f, 4.6f),
        Size = new(0.13f, 0.17f), Cone = 0.2f, Pull = new(0, -9, 0), Spin = 400, Color = Color.Hex(0x3A2A30), EndColor = Color.Hex(0x3A2A30),
    };

    /// <summary>Whirl about a mane that is being braided.</summary>
    public static readonly ParticleLook Petals = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Leaf, Loops = true, Rate = 20, Lifetime = new(1.1f, 1.8f), Speed = new(0.9f, 2), Size = new(0.13f, 0.22f),
        Spread = new(0.5f, 0.3f, 1.2f), Cone = 0.7f, Pull = new(0, -1.3f, 0), Drag = 1.4f, Spin = 240, Color = Pink, OtherColor = White,
        EndColor = Pink.WithOpacity(0.7f), EndSize = 0.6f,
    };

    /// <summary>Stay with a braided horse on its way home.</summary>
    public static readonly ParticleLook PetalTrail = Petals with { PlaysAtOnce = true, Rate = 4, Speed = new(0.1f, 0.4f), Spread = new(0.2f) };

    /// <summary>A handful of bath salts.</summary>
    public static readonly ParticleLook Salts = WaterEffects.Gleam with
    {
        Burst = 40,
        Size = new(0.12f, 0.26f),
        Spread = new(1.4f, 0, 2.6f),
        Cone = 0.3f,
        Color = Pink,
        EndColor = White.WithOpacity(0.6f),
    };

    /// <summary>Sink onto a horse in its bath.</summary>
    public static readonly ParticleLook BathPetals = Petals with { Rate = 14, Lifetime = new(2, 2.6f), Speed = new(0.1f, 0.5f), Spread = new(1.6f, 0, 3) };

    public static readonly ParticleLook SoapBubbles = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Ring, Loops = true, Rate = 7, Lifetime = new(1.8f, 2.8f), Speed = new(0.5f, 0.9f),
        Size = new(0.22f, 0.5f), Spread = new(1.8f, 0, 3), Cone = 0.3f, Pull = default, Color = Color.Hex(0xFFD0F0), OtherColor = Color.Hex(0xC0F0FF),
    };

    public static readonly ParticleLook Shower = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Drop, Loops = true, Rate = 60, Lifetime = new(0.6f, 0.7f), Speed = default, Size = new(0.09f, 0.15f),
        Spread = new(1.2f, 0.2f, 2.6f), Pull = new(0, -8, 0), Color = Color.Hex(0xE4FAFF), EndColor = Color.Hex(0xE4FAFF),
    };

    /// <summary>What a horse pushes out of a pool.</summary>
    public static readonly ParticleLook Splash = WaterEffects.Shaken with { Duration = 0.45f, Rate = 200, Spread = new(1, 0, 2), Cone = 0.4f };

    /// <summary>Warmth that rises from a horse in the sun.</summary>
    public static readonly ParticleLook Sunshine = WaterEffects.Shine with
    {
        Rate = 12,
        Lifetime = new(1.2f, 1.9f),
        Speed = new(0.4f, 0.9f),
        Spread = new(1.6f, 0.4f, 2.6f),
        Cone = 0.1f,
        Drag = 0,
        Color = Gold,
    };

    /// <summary>A dry mask falls off.</summary>
    public static readonly ParticleLook Flakes = Pulp with
    {
        Loops = false,
        Rate = 0,
        Burst = 24,
        Duration = 0.1f,
        Cone = 0.8f,
        Color = Color.Hex(0x9CC79A),
        OtherColor = Color.Hex(0xCFE6BE),
        EndColor = Color.Hex(0xCFE6BE),
    };
}
