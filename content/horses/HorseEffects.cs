/*
 * Describes the particle effects as templates, so that each use builds its own emitter from a
 * shared look. Looks with PlaysAtOnce set to false wait until something starts them, while the
 * others begin by themselves. Most go through one helper; the fence star and its catching are put
 * together by hand because they need more than an emitter. A list at the end offers three of them
 * by id.
 */
using Content.Sounds;

namespace Content.Horses;

/// <summary>What glitters, glows and rises around horses.</summary>
public static class HorseEffects
{
    /// <summary>
    /// IsInWorld leaves the stars where they came out, so a moving horse draws them behind it. At 7
    /// a second, living about 1 second each, some 7 are seen at once.
    /// </summary>
    public static readonly Template Sparkles = Effect("vfx_sparkles", new()
    {
        Shape = ParticleShape.Star, Rate = 7, Loops = true, Lifetime = new(0.7f, 1.3f), Speed = new(0.05f, 0.25f), Size = new(0.05f, 0.12f),
        Spread = new(0.9f, 1, 1.7f), Pull = new(0, 0.15f, 0), Spin = 90, Color = Color.Hex(0xFFF3B8), EndSize = 0.2f, IsInWorld = true,
    });

    /// <summary>
    /// Unlike the sparkles it is not in the world, so the soft light keeps to the horse instead of
    /// trailing. The alpha of 0.35 lets the coat show through.
    /// </summary>
    public static readonly Template Glow = Effect("vfx_glow", new()
    {
        Rate = 5, Loops = true, Lifetime = new(1.2f, 1.8f), Speed = new(0.05f, 0.15f), Size = new(0.25f, 0.5f),
        Spread = new(0.7f, 0.8f, 1.4f), Pull = new(0, 0.1f, 0), Color = Color.Hex(0xC9A8FF, 0.35f), IsInWorld = false,
    });

    /// <summary>
    /// Waits to be started, as dust belongs only to a moving horse. It has no height in its spread,
    /// so it rises from the ground, and the puffs swell while drag slows them.
    /// </summary>
    public static readonly Template Dust = Effect("vfx_hoof_dust", new()
    {
        PlaysAtOnce = false, Rate = 14, Loops = true, Lifetime = new(0.5f, 1), Speed = new(0.3f, 0.9f), Size = new(0.3f, 0.55f),
        Spread = new(0.6f, 0, 1.2f), Cone = 0.8f, Pull = new(0, 0.3f, 0), Drag = 1.5f, Color = Color.Hex(0xFFF1DA, 0.6f), EndSize = 2,
    });

    /// <summary>
    /// The strong downward pull makes arcs of the drops: one thrown straight up at 1.6 is back at
    /// its height after 2 * 1.6 / 8 = 0.4 seconds, which is also the shortest lifetime.
    /// </summary>
    public static readonly Template Splash = Effect("hoof_splash", new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Drop, Rate = 14, Loops = true, Lifetime = new(0.4f, 0.65f), Speed = new(1.6f, 3.2f),
        Size = new(0.1f, 0.2f), Spread = new(0.6f, 0, 1.3f), Cone = 0.6f, Pull = new(0, -8, 0), Color = Color.Hex(0xE2F7FA), EndSize = 0.6f,
    });

    /// <summary>Stays in the air where a leap has been, and so draws its arc.</summary>
    public static readonly Template LeapTrail = Effect("leap_trail", new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Star, Rate = 70, Loops = true, Lifetime = new(0.6f, 0.9f), Speed = new(0, 0.2f),
        Size = new(0.14f, 0.28f), Spread = new(1.3f, 0.2f, 0.3f), Pull = default, Spin = 160, Color = Color.Hex(0xFFF3B8), EndSize = 0.2f, IsInWorld = true,
    });

    /// <summary>Crumbs of earth that fall from a horse which needs a wash, and what it leaves where it goes.</summary>
    public static readonly Template Dirt = Effect("horse_dirt", new()
    {
        PlaysAtOnce = false, Rate = 9, Loops = true, Lifetime = new(0.5f, 0.9f), Speed = new(0.05f, 0.3f), Size = new(0.04f, 0.09f),
        Spread = new(0.7f, 0.5f, 1.4f), Pull = new(0, -4, 0), Spin = 180, Color = Color.Hex(0x6B4A32), OtherColor = Color.Hex(0x8F6A48),
    });

    /// <summary>
    /// Lives about twice as long as the crumbs and drifts up instead of falling, so it hangs as a
    /// haze behind the horse.
    /// </summary>
    public static readonly Template DirtTrail = Effect("horse_dirt_trail", new()
    {
        PlaysAtOnce = false, Rate = 5, Loops = true, Lifetime = new(1.2f, 1.8f), Speed = new(0.05f, 0.2f), Size = new(0.2f, 0.4f),
        Spread = new(0.5f, 0, 1.2f), Pull = new(0, 0.2f, 0), Drag = 1, Color = Color.Hex(0x8A6A4C, 0.4f), EndSize = 2.2f,
    });

    /// <summary>Floats over a fence that is still to be jumped.</summary>
    public static readonly Template Star = new("fence_star", one =>
    {
        // The turning star is a component of the object itself, while the glitter gets a child of
        // its own.
        one.Add(new FloatingStar());
        // Not in the world, so the glitter stays with the star if that is moved.
        one.AddChild("Glitter").Add(new ParticleEmitter(new()
        {
            Shape = ParticleShape.Star, Rate = 6, Loops = true, Lifetime = new(0.5f, 0.9f), Speed = new(0.1f, 0.4f), Size = new(0.08f, 0.18f),
            Spread = new(0.9f), Pull = new(0, -0.4f, 0), Spin = 120, Color = Color.Hex(0xFFF3B8), IsInWorld = false,
        }));
    });

    /// <summary>A horse has grown, or has just come into the world.</summary>
    public static readonly Template Cheer = Effect("horse_cheer", new()
    {
        Shape = ParticleShape.Star, Burst = 26, Duration = 0.5f, Lifetime = new(0.6f, 1.1f), Speed = new(1.6f, 3.2f), Size = new(0.1f, 0.22f),
        Spread = new(0.7f, 0.9f, 1.2f),
        Cone = 0.9f,
        Pull = new(0, -3, 0),
        Drag = 1.2f,
        Spin = 240,
        Color = Color.Hex(0xFFD65A),
        EndColor = Color.Hex(0xFF9FB8, 0),
        EndSize = 0.3f,
    });

    /// <summary>Rises between those who are fond of each other, for as long as it plays.</summary>
    public static readonly ParticleLook Love = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Heart, Rate = 7, Loops = true, Lifetime = new(1.1f, 1.6f), Speed = new(0.5f, 0.9f),
        Size = new(0.16f, 0.32f), Spread = new(1.4f, 0.2f, 0.6f), Cone = 0.25f, Pull = default, EndSize = 1.2f,
        Color = Color.Hex(0xF26D7D), EndColor = Color.Hex(0xFFA8B4, 0),
    };

    /// <summary>The star over a fence has been caught.</summary>
    public static readonly Template Caught = new("fence_cheer", one => Cheer.Build(one.With(new Heard("star"))));

    /// <summary>
    /// Has to stand below the three templates, since it copies their references when the class is
    /// initialised. The ids repeat the template names by hand, so change both together.
    /// </summary>
    public static readonly HorseVFXAsset[] All =
    [
        new() { AssetID = "vfx_sparkles", VFXTemplate = Sparkles },
        new() { AssetID = "vfx_glow", VFXTemplate = Glow },
        new() { AssetID = "vfx_hoof_dust", VFXTemplate = Dust },
    ];

    /// <summary>
    /// The look is captured once and shared by every emitter built from the template, so changing
    /// it at run time would reach them all.
    /// </summary>
    private static Template Effect(string name, ParticleLook look) => new(name, one => one.Add(new ParticleEmitter(look)));
}
