using Content.Art.Effects;

namespace Content.Places;

/// <summary>A feeder with fruit: it crunches, and the juice flies. Its honey brings bees.</summary>
internal static class FruitBar
{
    private static readonly Vector3 Honey = new(-1.3f, 1, -1.1f);

    public static void Build(Site site)
    {
        Feeder.Build(site, GardenEffects.Pulp, bite: "bite-apple");
        FromLevel.Add(site.Object, "Bees", level: 2, Honey).Add(new ParticleEmitter(GardenEffects.Bees));
    }
}
