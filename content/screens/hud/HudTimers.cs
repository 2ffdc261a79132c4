/*
 * Builds the plates that show running times: boost, famous guest, regrowth of the woods and the
 * offer of tokens. Each method makes a time label, sets it on a plate beside an icon, and gives it
 * to the component that writes the time. The boost's plate is only looked at, while the others can
 * be pressed and stand in an outer box that carries the component in charge of them. The zeros in
 * the labels are only there until a time is written.
 */
using Content.Interface;
using Content.Riders;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The plates at the left edge, each of which is there while a time runs.</summary>
internal static class HudTimers
{
    public static SceneObject Boost()
    {
        var time = Label("00:00", Body);
        return Plate(Icon.Flame, time).Named("Boost").With(new DamageTimeInUI { TimeText = time.Get<Text>() });
    }

    public static SceneObject Vip()
    {
        var time = Label("00:00", Body);
        var plate = PressablePlate(Icon.Crown, time).Named("famous guest");
        var bounce = plate.Add(new BounceNarrativeTween());
        // It does not run by itself; VipTimerUI gets it as its ScaleAnimation and has to start it.
        // The plate then swells to 1.1 times its size.
        var pulse = plate.Add(new LoopScaleAnimation { TargetScale = new(1.1f), Duration = 0.4f, ManualStart = true });
        return Box(plate).Named("Vip").With(new VipTimerUI
        {
            IdTimeText = VipTimerUI.Id,
            Button = plate.Get<BaseButtonUI>(),
            TimeText = time.Get<Text>(),
            HeldText = FamousGuest.Waiting,
            ScaleAnimation = pulse,
            BounceNarrativeTween = bounce,
        });
    }

    /// <summary>The time until the woods have grown back. A press offers to shorten it.</summary>
    public static SceneObject Regrowth()
    {
        var time = Label("00:00:00", Body);
        var plate = PressablePlate(Icon.Tree, Says("New trees in", time)).Named("regrowth");
        // The view is made first because it is needed twice: attached to the outer box and given
        // to the controller. Its timer sits on the label, its bounce on the plate.
        var view = new RestoreTimerView
        {
            TimerUI = time.Add(new TimerUI { TimerText = time.Get<Text>() }),
            BounceNarrativeTween = plate.Add(new BounceNarrativeTween()),
        };
        return Box(plate).Named("Regrowth").With(view, new RestoreTimerController
        {
            View = view,
            RestoreButton = plate.Get<BaseButtonUI>(),
            WindowName = "Regrowth",
            RewardText = "The woods grow back at once",
        });
    }

    /// <summary>There for as long as the offer of tokens runs, and brings it up again.</summary>
    public static SceneObject Tokens()
    {
        // The button, the time and the listener must all mean the same offer, so the type is named
        // once.
        const RvOfferWindowType Offer = RvOfferWindowType.NoAdsPack;
        var time = Label("00:00:00", Body);
        var plate = PressablePlate(Icon.SkipToken, Says("Offer ends in", time)).Named("offer_again").With(
            new OfferOpenButton { WindowType = Offer, IsFreeFirstUse = false },
            new PopupLifecycleTimerDisplay { WindowType = Offer, TimerText = time.Get<Text>() });
        // The listener stays on the outer box and gets the plate as its AvailableState, so it
        // isn't part of what it shows and hides.
        return Box(plate).Named("Tokens").With(new PopupLifecycleButtonListener { WindowType = Offer, AvailableState = plate });
    }

    /// <summary>Nobody knows hours later what a picture and a time were about.</summary>
    private static SceneObject Says(string what, SceneObject time) => Column(0, Label(what, Tiny.In(Ink)), time).Aligned(0);

    /// <summary>
    /// Brings its own SimpleButtonUI, which Vip and Regrowth fetch by its base type to react to a
    /// press.
    /// </summary>
    private static SceneObject PressablePlate(Icon icon, SceneObject text) =>
        Pressable(Cream, 38, Row(Tight, Picture(icon.Sprite, 50), text)).Pad(12, 10, 22, 10).With(new SimpleButtonUI());

    /// <summary>
    /// The icon's box is 72 high, and with 2 above and below the plate comes to 76; 38 is half of
    /// that, which makes its ends round.
    /// </summary>
    private static SceneObject Plate(Icon icon, SceneObject text) =>
        Row(Tight, Box(Picture(icon.Sprite, 50)).Size(72, 72), text).Pad(2, 2, 22, 2).On(static (brush, box) => brush.Plate(box, 38));
}
