/*
 * Gives the party's lights as plain settings; whatever an initializer leaves out, such as the
 * colour of Flash, falls back to the default of ParticleLook.
 */
namespace Content.Art.Effects;

/// <summary>What shines in the night of the party. It waits until it is played.</summary>
internal static class PartyEffects
{
    /// <summary>
    /// The burst of 60 stays below Most = 70, which leaves room for ten more.
    /// </summary>
    public static readonly ParticleLook Glitter = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Disc, Burst = 60, Duration = 0.05f, Lifetime = new(0.9f, 2), Speed = new(1.5f, 4.4f),
        Size = new(0.05f, 0.09f), Cone = 1, Pull = new(0, -1.6f, 0), Drag = 2.2f, Color = Color.Hex(0xFFF6D8), EndColor = Color.Hex(0xFFC060),
        EndSize = 0.3f, Most = 70,
    };

    public static readonly ParticleLook Flash = new()
    {
        PlaysAtOnce = false, Burst = 1, Duration = 0.05f, Lifetime = new(0.7f), Speed = default, Size = new(3.6f), Pull = default, EndSize = 1.6f, Most = 2,
    };

    public static readonly ParticleLook Halo = new() { PlaysAtOnce = false, Size = new(1), Color = Color.Hex(0xFFDC8C, 0.5f) };
}
