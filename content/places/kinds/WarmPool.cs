using Content.Art.Effects;
using Content.Art.Horses;

namespace Content.Places;

/// <summary>Salts fizz in the water, and a horse sinks into it with a towel round its head.</summary>
internal static class WarmPool
{
    private const float Level = 0.27f; // of the water

    private static readonly Vector3 RidersSpot = new(-1.75f, 0, -1.7f), Water = new(0, Level, 0), Nose = new(0, Level, 1.45f);
    private static readonly Vector3 DuckStarts = new(-0.7f, Level, -1.3f), DuckEnds = new(-0.6f, Level, 1.2f);

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var towel = stall.Prop("head_towel");
        stall.Open(queue: 2, Parlour.Pile(site),
            stall.Use(Parlour.Shelf(site)),
            stall.Burst(stall.Effect(GardenEffects.Salts, Water), "lather"),
            stall.Dismount(RidersSpot),
            stall.Hang(towel, Bone.Head, default),
            stall.Together(stall.Act(Clips.Bathe, share: 0.95f), stall.Resize(towel, 1), Soak(stall), Float(site, stall)),
            stall.Resize(towel, 0),
            stall.Burst(stall.Effect(WaterEffects.Shaken, new(0, 1.4f, 0)), "shake"),
            stall.Together(stall.Act(Clips.Shake, share: 0.8f), stall.InTurn(stall.Pause(0.3f), stall.Mount())),
            stall.Burst(stall.Effect(WaterEffects.Gleam, new(0, 1.4f, 0)), "gleam"));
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

    /// <summary>Foam gathers around the horse, and a duck sails past it.</summary>
    private static InteractionBehaviorBase Float(Site site, Stall stall)
    {
        var (foam, duck) = (Afloat("bath_foam", Water), Afloat("bath_duck", DuckStarts));
        stall.Tidy(new PlaySimpleTransformAnimationInteractionBehavior { Animations = [Size(foam, at: 0, 0), Size(duck, at: 0, 0)] });
        return stall.Play(Sail(at: 0, DuckStarts, seconds: 0.1f), Size(foam, at: 0.7f, 1), Size(duck, at: 0.8f, 1),
            Sail(at: 0.9f, DuckEnds, seconds: 3.6f), Size(foam, at: 4.8f, 0), Size(duck, at: 4.8f, 0));

        SimpleTransformAnimation Sail(float at, Vector3 to, float seconds) =>
            new(at) { Position = new(duck, to, seconds) { Space = TransformSpace.Local, Ease = Ease.InOutSine } };

        static SimpleTransformAnimation Size(SceneObject thing, float at, float size) => new(at) { Scale = new(thing, new(size), 0.3f) };

        SceneObject Afloat(string piece, Vector3 at)
        {
            var thing = stall.Spot(piece, at).With(site.View(piece, castsShadow: false));
            thing.LocalScale = Vector3.Zero;
            return thing;
        }
    }
}
