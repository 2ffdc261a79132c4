/*
 * Holds the particle templates of the stables, which other code copies into the scene. Motes,
 * sunbeam and lantern glow loop, while the glitter comes in bursts that share one basic look. The
 * loud variants also put a sound on the copy, so spawning one is enough for it to be both seen and
 * heard.
 */
using Content.Sounds;

namespace Content.Stables;

/// <summary>What floats and glitters in the stables.</summary>
internal static class StableEffects
{
    /// <summary>
    /// Also the depth of the beam's spread. Indoors shifts a beam by half of it along the light, so
    /// that one end sits at the window.
    /// </summary>
    public const float SunbeamLength = 3;

    /// <summary>
    /// Has to stand above the templates that vary it: static fields are filled in the order in
    /// which they are written, and the with expressions below read it at once.
    /// </summary>
    private static readonly ParticleLook Glint = new()
    {
        Shape = ParticleShape.Star, Burst = 5, Duration = 0.1f,
        Lifetime = new(0.4f, 0.7f), Speed = new(0.6f, 1.4f), Size = new(0.14f, 0.26f), EndSize = 0.3f,
        Cone = 1, Pull = default, Drag = 2, Spin = 200, Color = Color.Hex(0xFFE27A),
    };

    /// <summary>Dust that dances in the sun.</summary>
    public static readonly Template Motes = new("Motes", one => one.Add(new ParticleEmitter(new()
    {
        Rate = 12, Loops = true, Lifetime = new(3, 6), Speed = new(0.03f, 0.14f), Size = new(0.05f, 0.1f), Spread = new(17, 2.4f, 8),
        Cone = 1, Pull = default, Color = Color.Hex(0xFFF4CC, 0.9f),
    })));

    /// <summary>A shaft of lit air along its object.</summary>
    public static readonly Template Sunbeam = new("Sunbeam", one => one.Add(new ParticleEmitter(new()
    {
        Rate = 22, Loops = true, Lifetime = new(2.5f, 3.5f), Speed = default, Size = new(0.8f, 1.1f), Spread = new(0.5f, 0.35f, SunbeamLength),
        Pull = default, Color = Color.Hex(0xFFEDB0, 0.045f),
    })));

    public static readonly Template LanternGlow = new("Glow", one => one.Add(new ParticleEmitter(new()
    {
        Rate = 4, Loops = true, Lifetime = new(1.2f, 1.6f), Speed = default, Size = new(0.9f, 1.3f), Pull = default, Color = Color.Hex(0xFFE08A, 0.22f),
    })));

    public static readonly Template Earned = new("Earned", one => one.Add(new ParticleEmitter(Glint)));

    public static readonly Template KeyComes = Loud("key", Glint with { Burst = 12 });
    public static readonly Template LockSprings = Loud("star", Glint with { Burst = 18, Speed = new(1.5f, 3) });
    public static readonly Template DoorOpens = Loud("gate-open", Glint with { Burst = 24, Speed = new(2, 4), Spread = new(2, 0.6f, 0.2f) });

    private static Template Loud(string sound, ParticleLook look) => new(sound, one => one.With(new ParticleEmitter(look), new Heard(sound)));
}
