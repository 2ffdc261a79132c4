/*
 * Scripts one treatment twice from the steps a Stall makes: Build opens the place with a queue of
 * two, then hands Treat a second sequence made with its own Stall. Both draw on one shelf and
 * share Bask, and both bring the mask to size 1 at the start and back to 0 at the end. Only the
 * first makes a rider dismount and mount again.
 */
using Content.Art.Effects;
using Content.Art.Horses;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>A horse gets a clay mask and cucumber on its eyes, lies in the sun until that has dried, and shakes it off. At last a harp plays to it.</summary>
internal static class SunTerrace
{
    private static readonly Vector3 RidersSpot = new(-1.6f, 0, -1.7f), Face = new(0, 1.7f, 1);

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var shelf = Parlour.Shelf(site);
        var mask = stall.Prop("face_mask");
        stall.Open(queue: 2, CoinSpots.Of(PlaceKind.SunTerrace, site.Delivery.X),
            stall.Use(shelf),
            stall.Hang(mask, Bone.Head, default),
            stall.Sound("clay"),
            stall.Together(stall.Resize(mask, 1), stall.Dismount(RidersSpot)),
            stall.Together(stall.Act(Clips.Sunbathe, share: 0.95f), Bask(stall)),
            stall.Burst(stall.Effect(GardenEffects.Flakes, Face), "shake"),
            stall.Together(stall.Act(Clips.Shake, share: 0.8f), stall.Resize(mask, 0), stall.InTurn(stall.Pause(0.3f), stall.Mount())),
            stall.Burst(stall.Effect(WaterEffects.Gleam, Face), "gleam"));
        stall.Treat(own =>
        {
            // This sequence needs its own mask, since hanging or resizing the other one would
            // disturb the horse in the stall.
            var ownMask = own.Prop("face_mask");
            return own.InTurn(
                own.Hang(ownMask, Bone.Head, default),
                own.Sound("clay"),
                own.Together(own.Resize(ownMask, 1), own.Lounge(Clips.Sunbathe, elsewhere: Clips.Sunbathe), Bask(own)),
                own.Burst(own.Effect(GardenEffects.Flakes, Face), "shake"),
                own.Together(own.Act(Clips.Shake, share: 0.8f), own.Resize(ownMask, 0)),
                own.Burst(own.Effect(WaterEffects.Gleam, Face), "gleam"));
        }, shelf: shelf);
    }

    /// <summary>
    /// Runs beside the sunbathing clip. Its two pauses alone last 4.6 seconds; the harp replaces
    /// the sigh from level 3.
    /// </summary>
    private static InteractionBehaviorBase Bask(Stall stall) => stall.InTurn(
        stall.Pause(1.2f),
        stall.FromLevel(3, stall.Sound("harp"), otherwise: stall.Sound("sigh")),
        stall.With(stall.Effect(GardenEffects.Sunshine, new(0, 0.6f, 0)), stall.Pause(3.4f)));
}
