/*
 * Sets up a stall where a horse has its mane and tail done, either in the fashion of the stall's
 * level or in lavender. A guest's choice between two deliveries decides which braiding runs, while
 * the rider stands beside the horse and combs. The player's own horse gets a shorter version
 * without a rider. Both end up in the same Braid methods, which put on the pieces one after
 * another.
 */
using Content.Art.Effects;
using Content.Art.Horses;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>
/// A rider combs their horse, and lock by lock it gets braids and flowers, which it wears home. Each level has its own fashion, and some want lavender.
/// </summary>
internal static class HairSalon
{
    private const float EachLock = 0.55f; // seconds

    private static readonly Vector3 Step = new(0, 0.5f, -1.35f);
    private static readonly Vector3 RidersSpot = new(-0.65f, 0, 1.45f), Mane = new(0, 1.8f, 0.4f);

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var choice = stall.Choose(Parlour.Shelf(site), Handover.Delivery(site.Second!, Step, rows: 1));
        // The branches follow the order of the deliveries given to Choose: the parlour's shelf
        // leads to the level's fashion, the second ware to lavender.
        var braiding = choice.Either([Braid(stall)], [Braid(stall, "lavender")]);
        // The choice must come before the braiding that depends on it, and the rider has to be off
        // the horse to comb it and back on it at the end.
        stall.Open(queue: 2, CoinSpots.Of(PlaceKind.HairSalon, site.Delivery.X),
            choice.Step,
            stall.Dismount(RidersSpot),
            stall.Pause(0.4f),
            stall.Act(Clips.Pet, share: 0),
            stall.LetRider(Cues.Brushing, "hand_comb", stall.With("brush", stall.With(stall.Effect(GardenEffects.Petals, Mane), braiding))),
            stall.Burst(stall.Effect(WaterEffects.Gleam, Mane), "gleam"),
            stall.Burst(stall.Effect(EffectArt.LookOf("glad"), Mane with { Y = 2.3f }), "nicker"),
            stall.Act(Clips.Prance, share: 0.8f),
            stall.Mount());
        // No choice is made here, so the own horse gets the fashion of the level and never
        // lavender.
        stall.Treat(own => own.InTurn(
            own.Act(Clips.Pet, share: 0),
            own.With("brush", own.With(own.Effect(GardenEffects.Petals, Mane), Braid(own))),
            own.Burst(own.Effect(WaterEffects.Gleam, Mane), "gleam"),
            own.Act(Clips.Prance, share: 0.8f)));
    }

    /// <summary>
    /// The highest level is asked first: star from level 3, rose at level 2, daisy below.
    /// </summary>
    private static InteractionBehaviorBase Braid(Stall stall) =>
        stall.FromLevel(3, Braid(stall, "star"), otherwise: stall.FromLevel(2, Braid(stall, "rose"), otherwise: Braid(stall, "daisy")));

    /// <summary>From the tail to the head, each with a note a little higher.</summary>
    private static InteractionBehaviorBase Braid(Stall stall, string fashion)
    {
        InteractionBehaviorBase[] locks =
        [
            stall.Wear($"{fashion}_tail", Bone.Tail2),
            stall.Wear($"{fashion}_braids", Bone.Mane1, new(0, 0.1f, 0)),
            stall.Wear($"{fashion}_braids", Bone.Mane2, new(0, 0.03f, 0.03f)),
            stall.Wear($"{fashion}_wreath", Bone.Head),
        ];
        // Each lock becomes three steps: a pause, the piece, its note. Four locks take 4 × 0.55 =
        // 2.2 seconds of pauses and play braid-1 to braid-4, so a fifth would need a braid-5.
        return stall.InTurn(locks.SelectMany((wear, i) => new[] { stall.Pause(EachLock), wear, stall.Sound($"braid-{i + 1}") }));
    }
}
