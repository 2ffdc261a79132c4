using Content.Art.Effects;
using Content.Art.Horses;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>A horse eats one of the things from the shelf out of a manger. Shelf and pile lie behind that, the pile on the side of the delivery.</summary>
internal static class Feeder
{
    private const int Bites = 4;
    private const float BiteWidth = 0.34f, BiteSize = 0.9f; // metres, and times the size of the piece
    private const float FirstBite = 0.7f, Chewing = 0.8f; // seconds

    private static readonly Vector3 Shelf = new(0, 0.92f, -1.35f), Crates = new(-0.08f, 0.5f, -2.33f), Manger = new(0, 0.62f, 1.35f);

    private static readonly ParticleLook Straw = EffectArt.LookOf("hit_straw") with { Burst = 0, Rate = 14, Loops = true, Speed = new(1, 2) };

    public static void Build(Site site)
    {
        Open(site, Hay, own =>
        {
            var cakes = Meal(site, own, "honey_cakes", GardenEffects.Honey, bite: "lick");
            var sweet = Meal(site, own, "clover", Straw, bite: "hay");
            return own.FromLevel(3, cakes, otherwise: own.FromLevel(2, sweet, otherwise: Hay(own)));
        });

        InteractionBehaviorBase Hay(Stall stall) => Meal(site, stall, "small_bale", Straw, bite: "hay");
    }

    /// <param name="site">Where it is.</param>
    /// <param name="meal">For guests.</param>
    /// <param name="treat">For the player's own horse; away from the manger a tub holds it.</param>
    /// <param name="other">What guests have who wish for the second ware.</param>
    public static void Open(
        Site site, Func<Stall, InteractionBehaviorBase> meal, Func<Stall, InteractionBehaviorBase> treat, Func<Stall, InteractionBehaviorBase>? other = null)
    {
        var stall = new Stall(site);
        var served = meal(stall);
        var shelf = Handover.Delivery(site, Shelf);
        stall.Open(queue: 2, CoinSpots.Of(site.Row.Kind, site.Delivery.X),
            [.. Eat(), stall.Burst(stall.Effect(EffectArt.LookOf("glad"), new(0, 2.1f, 0.8f)), "nicker")]);
        stall.Treat(own =>
        {
            own.Improvise("feed_tub", Manger with { Y = 0 }, size: 1.6f);
            return treat(own);
        }, served);

        InteractionBehaviorBase[] Eat()
        {
            if (site.Second == null) return [stall.Use(shelf), served];
            var choice = stall.Choose(shelf, Handover.Delivery(site.Second, Crates));
            return [choice.Step, choice.Either([served], [other!(stall)])];
        }
    }

    /// <summary>With what lies in the manger, what flies about while it is eaten, and how its first bite sounds. It goes bite by bite.</summary>
    public static InteractionBehaviorBase Meal(Site site, Stall stall, string piece, ParticleLook scraps, string bite)
    {
        var bites = new SceneObject[Bites];
        for (var i = 0; i < Bites; i++)
        {
            bites[i] = stall.LeaveBehind(stall.Spot("Bite", Manger + Vector3.UnitX * (BiteWidth * (i - (Bites - 1) / 2f))).With(site.View(piece)));
            bites[i].LocalScale = Vector3.Zero;
        }
        var crumbs = stall.Effect(scraps, Manger with { Y = 0.9f });
        var eating = stall.Play(
        [
            .. bites.Select(static one => Resize(one, at: 0, BiteSize)),
            .. bites.Select(static (one, i) => Resize(one, at: FirstBite + i * Chewing, size: 0)),
        ]);
        stall.Tidy(new PlaySimpleTransformAnimationInteractionBehavior { Animations = [.. bites.Select(static one => Resize(one, at: 0, size: 0))] });
        return stall.Together(
            stall.Act(Clips.Eat, share: 0.8f),
            stall.InTurn(
                stall.Sound(bite),
                stall.With(crumbs, stall.With("chew", eating))));
    }

    private static SimpleTransformAnimation Resize(SceneObject portion, float at, float size) => new(at) { Scale = new(portion, new(size), 0.2f) };
}
