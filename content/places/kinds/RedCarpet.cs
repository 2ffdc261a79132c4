/*
 * Sets up the place where a famous guest waits, under a countdown, for the player to welcome her.
 * Her chain is only the welcome and a short pause, in a queue of one. The payment belongs to the
 * place she rides on to, so it is connected through a link that finds that place, and the news and
 * the bar for her appetite are added there too.
 */
using Content.Art.Effects;
using Content.Interface;
using Content.Riders;
using Content.Scenes;
using Content.Templates;
using static Engine.Tree;

namespace Content.Places;

/// <summary>Where the famous guest waits to be welcomed. Who only passes by is not asked. She pays where she rides on to.</summary>
internal static class RedCarpet
{
    private const float Thanks = 2.5f; // seconds until she rides on: the camera may have come from the other end of the ranch
    private const float Patience = 60, OverRider = 3.5f, Reach = 2.2f;

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        var welcome = stall.Step(new VipRvInteraction
        {
            Time = Patience,
            InteractableArea = Area.Add(site.Object, site.Behind, InteractionEntityType.Player, GroundSign.Around, size: Reach, emblem: Icon.Crown.Sprite)
                .ForWhoStays(),
            TimeDisplay = Countdown(stall.Object),
            OpenWindowName = FamousGuest.Title,
            LastTimeWindowName = "Last chance!",
            ParticleSuccess = stall.Effect(EffectArt.LookOf("confetti"), new(0, 2, 0)),
            ParticleCancel = stall.Effect(EffectArt.LookOf("cross"), new(0, 2.7f, 0)),
        });
        // Left to the links because the next place and its income step must exist by then. Single
        // throws unless the row leads to exactly one site with exactly one such step. The payment
        // is set first, as the news is handed it on the following line.
        site.Scene.Links.Add(() =>
        {
            var next = site.Scene.Places.Sites(site.Row.LeadsTo).Single();
            welcome.Payment = next.Object.All<AddIncomeInteractionBehavior>().Single();
            site.Object.Add(new FamousNews(welcome, welcome.Payment));
            // The bar hangs over this stall, but shows the icon of the ware at the next one.
            site.Object.Add(new FamousAppetite(next, WorkBar.Add(stall.Object, next.Ware.Kind.Icon, new Vector3(0, OverRider, 0))));
        });
        // The pause follows the welcome, so she stays another 2.5 seconds before her chain ends.
        site.Object.Add(new ChainActorInteractablePlace { ActorHolder = HorseQueue.Add(site, 1), InteractionChain = new(welcome, stall.Pause(Thanks)) });
    }

    /// <summary>
    /// Builds the plate with an empty label and returns the display that writes into it; the text
    /// shown while the time is held is FamousGuest.Waiting.
    /// </summary>
    private static TimeDisplay Countdown(SceneObject stall)
    {
        var time = Label("", Theme.Lead);
        var plate = Row(Theme.Tight, Picture(Icon.Crown.Sprite, 64), time).Pad(Theme.Near, 6, Theme.Gap, 6).OnPlate();
        plate.Add(new ShyPlate());
        var countdown = Floating.Over(stall, "Countdown", OverRider).Holding(plate);
        countdown.Get<KeepsOffHud>().IsAllOrNothing = true;
        return plate.Add(new TimeDisplay { TimeText = time.Get<Text>(), HeldText = FamousGuest.Waiting });
    }
}
