namespace Content.Economy;

/// <summary>What jumps out of a thing that breaks. Each piece carries its share and flies on as an icon.</summary>
internal static class ResourceBursts
{
    public static Template Of(CurrencyType currency, Color color, float size = 1) => new($"{currency} burst", burst => burst.Add(new IncomePoolableParticle
    {
        Particle = burst.Add(new ParticleEmitter(new()
        {
            PlaysAtOnce = false, Shape = ParticleShape.Disc, Color = color, EndColor = color, Cone = 0.35f, Speed = new Vector2(3, 4.5f) * size,
            Lifetime = new(0.6f, 0.9f), Size = new Vector2(0.22f, 0.3f) * size, Pull = new(0, -9, 0), Spread = new(0.4f, 0, 0.4f),
        })),
    }));
}
