using Content.Art.Effects;
using Content.Art.Horses;
using Content.Riders;

namespace Content.Places;

/// <summary>Salts fizz in the water, and a horse sinks into it with a towel round its head.</summary>
internal static class WarmPool
{
    private const float Level = 0.27f; // of the water

    private static readonly Vector3 RidersSpot = new(-1.75f, 0, -1.7f), Water = new(0, Level, 0), Nose = new(0, Level, 1.45f);

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var towel = stall.Prop("head_towel");
        stall.Open(queue: 2, Parlour.Pile(site),
            stall.Use(Parlour.Shelf(site)),
            stall.Burst(stall.Effect(GardenEffects.Salts, Water), "lather"),
            stall.Dismount(RidersSpot),
            stall.Hang(towel, Bone.Head, default),
            stall.Together(stall.Act(Clips.Bathe, share: 0.95f), stall.Resize(towel, 1), Soak(stall)),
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
}
