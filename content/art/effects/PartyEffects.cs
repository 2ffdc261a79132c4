namespace Content.Art.Effects;

/// <summary>The three parts of a rocket's burst. They wait until they are played.</summary>
internal static class PartyEffects
{
    public static readonly ParticleLook Stars = new()
    {
        PlaysAtOnce = false, Shape = ParticleShape.Star, Burst = 70, Duration = 0.05f, Lifetime = new(1, 1.5f), Speed = new(3.6f, 4.2f),
        Size = new(0.2f, 0.28f), Cone = 1, Pull = new(0, -1.2f, 0), Drag = 2.4f, Spin = 200, EndSize = 0.3f, Most = 80,
    };

    public static readonly ParticleLook Glitter = Stars with
    {
        Shape = ParticleShape.Disc,
        Burst = 50,
        Lifetime = new(0.8f, 1.9f),
        Speed = new(0.6f, 2.8f),
        Size = new(0.04f, 0.08f),
        Color = Color.Hex(0xFFF6D8),
        EndColor = Color.Hex(0xFFC060),
    };

    public static readonly ParticleLook Glow = new()
    {
        PlaysAtOnce = false, Burst = 1, Duration = 0.05f, Lifetime = new(0.6f), Speed = default, Size = new(3.6f), Pull = default, EndSize = 1.6f, Most = 2,
    };
}
