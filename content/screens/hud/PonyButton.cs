/*
 * Builds the pony's button, and beside it the sum that counts up and the coins that burst at its
 * end. Most of the working components are added to the button itself, while PonyManagerButton sits
 * on the box around it and is given references to them. The sum, the burst and the empty room for
 * the sum all take their places from Aside and Up, so these have to change together.
 */
using Content.Helpers;
using Content.Interface;
using Content.Monetisation;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Biscuit's button in the HUD. What he collects counts up beside it.</summary>
internal static class PonyButton
{
    /// <summary>Where the sum comes up. The arrow would make a minus of its plus there.</summary>
    public const string RoomForSum = "Room for the sum";

    private const float Aside = -170, Up = 70; // where the sum counts up, and how far it hops before it bursts

    public static SceneObject Build()
    {
        var term = Label("", Tiny with { Size = 22 });
        var button = Pressable(Cream, 32, HudButtons.Sign(Icon.Pony, "Biscuit").Holding(term)).Size(112, 134).Named("pony");
        // TimerUI gets this text, so the time it shows stands within the sign on the button.
        var label = term.Get<Text>();
        var press = button.Add(new SimpleButtonUI());
        var amount = Label("", On(Honey, 38)).Named("collected");
        var collected = Box(amount).Off();
        // It waits where the sum ends: 170 to the left by MoveVector, then 70 up by
        // SecondMoveVector. Up is negative here because At counts downwards, while the move
        // vectors count upwards.
        var burst = Box().At(0.5f, 0.5f, Aside, -Up).With(new IconBurst { Sprite = Icon.Coin.Sprite, Reach = 90, Size = 34 });
        burst.Rectangle.IsFree = true;
        // The badge starts switched off, and the activity indicator is handed a tween that sits on
        // it.
        var dot = button.Add(Badge("!").Off());
        collected.Rectangle.IsFree = true;
        // Nothing is drawn in it: it only marks a place under a name that others can look for.
        // Around -170 a width of 170 reaches from -255 to -85, clear of the button, whose left
        // edge is at -56.
        var room = button.Add(Box().Named(RoomForSum).Size(170, 60).At(0.5f, 0.5f, Aside));
        room.Rectangle.IsFree = true;
        return Box(button, collected, burst).With(new PonyManagerButton
        {
            UniqueID = Biscuit.Record,
            SceneName = nameof(LevelEnum.Ranch),
            Color = Theme.Good,
            TimerUI = button.Add(new TimerUI { TimerText = label }),
            UiButtonOffer = button.Add(new PonyManagerUiButtonOffer { Button = press, Offer = new() { WindowType = RvOfferWindowType.PonyManager } }),
            BounceNarrativeTween = button.Add(new BounceNarrativeTween()),
            UiActivityIndicator = button.Add(new PonyManagerUIActivityIndicator { IndicatorTween = dot.Add(new BounceNarrativeTween()) }),
            AddMoneyUIFeel = button.Add(new AddMoneyUIFeel
            {
                MainTarget = collected,
                PulseTarget = amount,
                ValueText = amount.Get<Text>(),
                Sign = $" {Icon.Coin.Inline}",
                MoveVector = new(Aside, 0, 0),
                SecondMoveVector = new(0, Up, 0),
                FinalScale = default,
                CompleteBounce = button.Add(Nudges.Swell(1.12f)),
                CompleteBurst = burst.Get<IconBurst>(),
                IdleDelaySeconds = 0.9f,
            }),
        });
    }
}
