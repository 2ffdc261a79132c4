/*
 * Sets up a stall where a horse is shod, with a queue of two. A guest's visit uses a ware from the
 * shelf, holds the hoof up while a hot shoe appears and somebody hammers, and then puts on four
 * new shoes. The player's own horse takes a path in which the blows play by themselves. Both share
 * PutOn for the lasting shoes, the gleam and the prance, so a change there affects guests and own
 * horse alike.
 */
using Content.Art.Effects;
using Content.Art.Horses;
using Content.Interface;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>A horse holds out its hoof, somebody hammers a hot shoe on, and it prances off on four new ones: of iron, and at last of silver.</summary>
internal static class ShoeingPlace
{
    private const float HammeringTime = 3;

    private static readonly Vector3 Hoof = new(0.27f, 0.58f, 0.85f);
    /// <summary>
    /// The order in which the shoes go on: front left, front right, back left, back right.
    /// </summary>
    private static readonly Bone[] Hooves = [Bone.HoofFL, Bone.HoofFR, Bone.HoofBL, Bone.HoofBR];

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var shoe = stall.Prop("hot_shoe");
        // One step used three times: for the closer look, in the guests' steps and as the work of
        // the treat.
        var hammering = stall.Work(HammeringTime, Icon.Horseshoe.Sprite, area => Hammering(site, stall, area));
        stall.Spot("Middle", Hoof).Add(new NearerLook(hammering));
        // Keep holds the pose for the steps inside it. The hot shoe is hung on the front right
        // hoof before it grows, and shrinks away within 0.05 seconds before PutOn, so that it is
        // not seen together with the new one.
        stall.Open(queue: 2, CoinSpots.Of(PlaceKind.ShoeingPlace, site.Delivery.X),
            stall.Use(Parlour.Shelf(site)),
            stall.Keep(Clips.GiveHoof,
                stall.Hang(shoe, Bone.HoofFR, default),
                stall.Resize(shoe, 1),
                stall.Burst(stall.Effect(GardenEffects.Hiss, Hoof), "steam"),
                hammering,
                stall.Resize(shoe, 0, seconds: 0.05f)),
            PutOn(stall));
        stall.Treat(own => own.InTurn(HammerOn(own), PutOn(own)), work: hammering);
    }

    /// <summary>
    /// Silver from level 3, iron below. It stands outside Keep in both paths, so the hoof is no
    /// longer held out when the horse prances.
    /// </summary>
    private static InteractionBehaviorBase PutOn(Stall stall) => stall.InTurn(
        stall.FromLevel(3, Shoes(stall, "silver_shoe"), otherwise: Shoes(stall, "iron_shoe")),
        stall.Burst(stall.Effect(WaterEffects.Gleam, new(0, 0.4f, 0)), "new-shoes"),
        stall.Act(Clips.Prance, share: 0.7f));

    /// <summary>Sparks fly as if by themselves: the player's own horse needs no farrier.</summary>
    private static InteractionBehaviorBase HammerOn(Stall own)
    {
        // Each blow is sparks, a flash and a pause, so three of them take at least 1.8 seconds.
        const int Blows = 3;
        const float Between = 0.6f; // seconds
        // A prop of its own, made from the stall passed in, and not the one the guests' steps
        // resize.
        var shoe = own.Prop("hot_shoe");
        return own.Keep(Clips.GiveHoof,
        [
            own.Hang(shoe, Bone.HoofFR, default),
            own.Resize(shoe, 1),
            own.Burst(own.Effect(GardenEffects.Hiss, Hoof), "steam"),
            .. Enumerable.Range(0, Blows).Select(_ =>
                own.InTurn(own.Burst(own.Effect(GardenEffects.Sparks, Hoof), "shoeing"), own.Burst(own.Effect(GardenEffects.Flash, Hoof)), own.Pause(Between))),
            own.Resize(shoe, 0, seconds: 0.05f),
        ]);
    }

    /// <summary>
    /// One step for each hoof, run in turn with the same piece.
    /// </summary>
    private static InteractionBehaviorBase Shoes(Stall stall, string piece) => stall.InTurn(Hooves.Select(hoof => stall.Wear(piece, hoof)));

    /// <summary>
    /// The beat is the length of the hammering clip and the first beat is the moment of its blow,
    /// so sparks and flash stay in time with the gesture. Another clip needs both values changed.
    /// </summary>
    private static AtWork Hammering(Site site, Stall stall, InteractableArea area) => new()
    {
        Area = area,
        Gesture = Cues.Hammering,
        Subject = stall.Spot("Hoof", Hoof),
        Tool = stall.Object.AddChild("Hammer").With(site.View("hand_hammer")).Off(),
        LongTool = stall.OnPole(site.View("hand_hammer")),
        OnBeat = [stall.Effect(GardenEffects.Sparks, Hoof), stall.Effect(GardenEffects.Flash, Hoof)],
        Sound = site.Scene.Sounds.World("shoeing"),
        Beat = Art.People.Clips.Hammer.Length,
        FirstBeat = Art.People.Clips.HammerBlow,
    };
}
