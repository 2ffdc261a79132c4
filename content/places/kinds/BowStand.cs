/*
 * Sets up a stall with a queue of two where a horse is given bells and a bow. A guest's visit uses
 * up a delivered ware from the counter, waits for somebody to do the tying, and then puts the bows
 * on. The player's own horse goes straight to the bows, but its treat is given the same tying step
 * as its work.
 */
using Content.Art.Effects;
using Content.Art.Horses;
using Content.Interface;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>A horse gets bells round its neck and a bow for its tail, and prances home with them. Somebody has to tie them.</summary>
internal static class BowStand
{
    private const float TyingTime = 2.6f;

    private static readonly Vector3 Counter = new(0, 0.95f, 0.3f), Neck = new(0, 1.5f, 0.7f);

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var bows = SoldBows.Of(site);
        // Kept in a variable because the closer look, the guests' steps and the treat must all
        // refer to this one step.
        var tying = stall.Work(TyingTime, Icon.Bow.Sprite, area => Tying(site, stall, area));
        stall.Spot("Middle", Neck).Add(new NearerLook(tying));
        stall.Open(queue: 2, CoinSpots.Of(PlaceKind.BowStand),
            stall.Use(Handover.Delivery(site, Counter)),
            tying,
            SoldBows.PutOn(stall, bows));
        stall.Treat(own => SoldBows.PutOn(own, bows), work: tying);
    }

    /// <summary>
    /// Needs a row with a ware: its piece is both the tool, which starts switched off, and the one
    /// on the pole.
    /// </summary>
    private static AtWork Tying(Site site, Stall stall, InteractableArea area) => new()
    {
        Area = area,
        Gesture = Cues.Brushing,
        Subject = stall.Spot("Neck", Neck),
        Tool = stall.Object.AddChild("Bow").With(site.View(site.Row.Ware!.Piece)).Off(),
        LongTool = stall.OnPole(site.View(site.Row.Ware.Piece)),
        Effects = [stall.Effect(GardenEffects.Petals, Neck)],
        Sound = site.Scene.Sounds.World("braid-2"),
    };
}
