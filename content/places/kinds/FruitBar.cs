using Content.Art.Effects;
using Content.Art.Horses;

namespace Content.Places;

/// <summary>
/// A feeder with a menu: mixed fruit, then apples in honey, which brings bees, and at last melon, after which a horse dances. Some would rather
/// have a plain apple.
/// </summary>
internal static class FruitBar
{
    private static readonly Vector3 HoneyPot = new(-1.3f, 1, -1.1f), Head = new(0, 1.5f, 1.1f);

    public static void Build(Site site)
    {
        Feeder.Open(site, stall => Menu(site, stall), stall => Menu(site, stall), stall => Apple(site, stall));
        FromLevel.Add(site.Object, "Bees", level: 2, HoneyPot).Add(new ParticleEmitter(GardenEffects.Bees));
    }

    private static InteractionBehaviorBase Apple(Site site, Stall stall) =>
        Feeder.Meal(site, stall, site.Row.Wares[1].Piece, GardenEffects.Pulp, bite: "bite-apple");

    private static InteractionBehaviorBase Menu(Site site, Stall stall)
    {
        var fruit = Feeder.Meal(site, stall, site.Row.Ware!.Piece, GardenEffects.Pulp, bite: "bite-apple");
        var honey = stall.Together(
            Feeder.Meal(site, stall, "honey_apples", GardenEffects.Honey, bite: "lick"),
            stall.With("bees", stall.With(stall.Effect(GardenEffects.Swarm, Head), stall.Pause(3))));
        var melon = stall.InTurn(
            Feeder.Meal(site, stall, "melon_slice", GardenEffects.Melon, bite: "slurp"),
            stall.Burst(stall.Effect(GardenEffects.Pips, Head), "pips"),
            stall.Act(Clips.Prance, share: 0.3f));
        return stall.FromLevel(3, melon, otherwise: stall.FromLevel(2, honey, otherwise: fruit));
    }
}
