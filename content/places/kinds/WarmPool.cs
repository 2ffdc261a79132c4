using Content.Art.Effects;
using Content.Art.Horses;
using Content.Art.Pieces;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Salts fizz, and a horse sinks into the water with a towel round its head: among petals, later in foam, at last under a rainbow.</summary>
internal static class WarmPool
{
    private const float Level = Spa.PoolDepth + 0.03f; // just above the water
    private const float FoamOnTiles = 0.27f;
    private const float Forelegs = 0, HindLegs = -0.72f; // it stops a little short of the middle

    private static readonly Vector3 RidersSpot = new(-1.75f, 0, -1.7f), Water = new(0, Level, 0), Nose = new(0, Level, 1.45f);
    private static readonly Vector3 Above = new(0, 2.4f, 0), Behind = new(0.5f, Level, 0);
    private static readonly Vector3 DuckStarts = new(-0.7f, Level, -1.3f), DuckEnds = new(-0.6f, Level, 1.2f);

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var shelf = Parlour.Shelf(site);
        var towel = stall.Prop("head_towel");
        stall.Open(queue: 2, CoinSpots.Of(PlaceKind.WarmPool, site.Delivery.X),
            Wade(stall, stall.Use(shelf)),
            stall.Burst(stall.Effect(GardenEffects.Salts, Water), "lather"),
            stall.Dismount(RidersSpot),
            stall.Hang(towel, Bone.Head, default),
            stall.Together(stall.Act(Clips.Bathe, share: 0.95f), stall.Resize(towel, 1), Soak(stall), Extras(site, stall, Shower(site, stall))),
            stall.Resize(towel, 0),
            stall.Burst(stall.Effect(WaterEffects.Shaken, new(0, 1.4f, 0)), "shake"),
            stall.Together(stall.Act(Clips.Shake, share: 0.8f), stall.InTurn(stall.Pause(0.3f), stall.Mount())),
            stall.Burst(stall.Effect(WaterEffects.Gleam, new(0, 1.4f, 0)), "gleam"));
        stall.Treat(own => Taste(site, own), shelf: shelf);
    }

    /// <summary>While it waits it stands on the floor of the pool. Without a ripple around its legs it would seem to stand on the water.</summary>
    private static InteractionBehaviorBase Wade(Stall stall, InteractionBehaviorBase waiting)
    {
        foreach (var legs in (ReadOnlySpan<float>)[Forelegs, HindLegs])
            waiting = stall.With(stall.Effect(WaterEffects.Lapping, Water with { Z = legs }), waiting);
        return waiting;
    }

    /// <summary>Away from the pool the horse lies in a heap of foam.</summary>
    private static InteractionBehaviorBase Taste(Site site, Stall own)
    {
        own.Improvise("bath_foam", Water with { Y = FoamOnTiles });
        var towel = own.Prop("head_towel");
        return own.InTurn(
            own.Hang(towel, Bone.Head, default),
            own.Together(own.Lounge(Clips.Bathe, elsewhere: Clips.Sunbathe), own.Resize(towel, 1), Soak(own), Extras(site, own, Rain(site, own))),
            own.Resize(towel, 0),
            own.Burst(own.Effect(WaterEffects.Shaken, new(0, 1.4f, 0)), "shake"),
            own.Act(Clips.Shake, share: 0.8f),
            own.Burst(own.Effect(WaterEffects.Gleam, new(0, 1.4f, 0)), "gleam"));
    }

    private static InteractionBehaviorBase Extras(Site site, Stall stall, InteractionBehaviorBase shower)
    {
        var bubbleBath = stall.Together(Float(site, stall), stall.FromLevel(3, shower, otherwise: stall.Pause(0)));
        return stall.FromLevel(2, bubbleBath, otherwise: stall.With(stall.Effect(GardenEffects.BathPetals, Above), stall.Pause(3.5f)));
    }

    /// <summary>In step with the horse's movement: in, a sigh, bubbles from its nose, and out.</summary>
    private static InteractionBehaviorBase Soak(Stall stall)
    {
        var splash = stall.Effect(GardenEffects.Splash, Water);
        return stall.InTurn(
            stall.Pause(0.5f),
            stall.Burst(splash, "splash"),
            stall.Burst(stall.Effect(WaterEffects.Steam, Water with { Y = 0.6f })),
            stall.Pause(0.8f),
            stall.Burst(stall.Effect(EffectArt.LookOf("glad"), new(0, 1.5f, 0.7f)), "sigh"),
            stall.Pause(1.9f),
            stall.With("bubbling", stall.With(stall.Effect(WaterEffects.Bubbles with { Rate = 30, Spread = new(0.4f, 0, 0.4f) }, Nose), stall.Pause(1))),
            stall.Pause(0.6f),
            stall.Burst(splash, "splash"));
    }

    /// <summary>The waterfall rains on the horse, and the sun makes a bow in it.</summary>
    private static InteractionBehaviorBase Shower(Site site, Stall stall)
    {
        var rainbow = Unseen(site, stall, "rainbow", Behind);
        return stall.Together(
            stall.Play(Size(rainbow, at: 1.3f, 1), Size(rainbow, at: 4.6f, 0)),
            stall.InTurn(stall.Pause(1.3f), stall.Sound("rainbow")),
            stall.With("fountain", stall.With(stall.Effect(GardenEffects.Shower, Above), stall.Pause(4.4f))));
    }

    /// <summary>A shower wherever the player's own horse may stand, and whichever way it looks.</summary>
    private static InteractionBehaviorBase Rain(Site site, Stall own)
    {
        var rain = own.Effect(GardenEffects.Shower, Above);
        own.Spot("Rainbow", Water with { Y = 1.4f }).Add(new Rainbow(site.View("rainbow", castsShadow: false), rain));
        return own.With("fountain", own.With(rain, own.Pause(4.4f)));
    }

    /// <summary>Foam gathers around the horse, great bubbles rise from it, and a duck sails past.</summary>
    private static InteractionBehaviorBase Float(Site site, Stall stall)
    {
        var foam = Unseen(site, stall, "bath_foam", Water);
        var duck = Unseen(site, stall, "bath_duck", DuckStarts);
        var timeline = stall.Play(Sail(at: 0, DuckStarts, seconds: 0.1f), Size(foam, at: 0.7f, 1), Size(duck, at: 0.8f, 1),
            Sail(at: 0.9f, DuckEnds, seconds: 3.6f), Size(foam, at: 4.8f, 0), Size(duck, at: 4.8f, 0));
        return stall.With(stall.Effect(GardenEffects.SoapBubbles, Water with { Y = 0.6f }), timeline);

        SimpleTransformAnimation Sail(float at, Vector3 to, float seconds) =>
            new(at) { Position = new(duck, to, seconds) { Space = TransformSpace.Local, Ease = Ease.InOutSine } };
    }

    /// <summary>A piece without a size, which it also loses again after each horse.</summary>
    private static SceneObject Unseen(Site site, Stall stall, string piece, Vector3 at)
    {
        var thing = stall.LeaveBehind(stall.Spot(piece, at).With(site.View(piece, castsShadow: false)));
        thing.LocalScale = Vector3.Zero;
        stall.Tidy(new PlaySimpleTransformAnimationInteractionBehavior { Animations = [Size(thing, at: 0, 0)] });
        return thing;
    }

    private static SimpleTransformAnimation Size(SceneObject thing, float at, float size) => new(at) { Scale = new(thing, new(size), 0.3f) };
}
