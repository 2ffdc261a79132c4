/*
 * Builds the card that asks for one to five stars. Question and thanks lie in the same box, with
 * the thanks switched off, so that CustomRatePopupUI can change from one to the other without a
 * second card. The veil around them starts switched off too, and the component sits outside it on
 * the screen itself, where it can still switch it on.
 */
using Content.Interface;
using Kestrum.Features.RatePopup;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Asks once how the player likes the game.</summary>
public static class RatingScreen
{
    private const int StarCount = 5;

    public static readonly Template Template = Screen.Make("CustomRatePopupUI", one =>
    {
        // The numbers run from 1 to 5, but the array counts from 0: "rating-1" is Stars[0]. The
        // order must stay from left to right.
        var stars = Enumerable.Range(1, StarCount).Select(Star).ToArray();
        // Escape does the same as this button, so the card can be left without rating.
        var cancel = Press(Cream, "No, thanks").Named("rating-cancel").With(new SimpleButtonUI(), new Shortcut(Key.Escape));
        var submit = Press(Green, "Rate").Confirming().AsButton("rating-submit");
        var question = Column(
            Wide,
            Label("How do you like life on the ranch?", Lead),
            Row(Tight, stars),
            Row(Gap, cancel.Size(300, 92), submit.Size(300, 92)));
        var thanks = Column(Wide, Free(Icon.Heart, 170).Swings(Motions.Pulse), Label("Thank you! It is good to have you here.", Lead)).Off();
        var card = Box(Card("Howdy!", Honey, 860, 520, Box(question, thanks).At(0.5f, 0.5f, 0, 24)));
        var veil = Veil(card).Named("rating").Off();
        // The order is set by hand because CustomRatePopupUI is given no Settings with one.
        one.Get<Canvas>().Order = ScreenOrder.Rating;
        one.Add(veil);
        one.Add(new CustomRatePopupUI
        {
            CanvasGroup = one.Get<Group>(),
            Veil = veil,
            MainContent = card,
            Question = question,
            Thanks = thanks,
            SubmitButton = submit.Get<SimpleButtonUI>(),
            CancelButton = cancel.Get<SimpleButtonUI>(),
            Stars = [.. stars.Select(star => (star.Get<BaseButtonUI>(), star.Get<Image>()))],
            FullStar = Icon.Star.Sprite,
            EmptyStar = Icon.StarEmpty.Sprite,
        });
    });

    /// <summary>The scripted player has no opinion.</summary>
    internal static readonly Answer Answer =
        new(hand => hand.World.Find<CustomRatePopupUI>() is { IsAsking: true } card ? hand.Click(card.CancelButton) : null);

    /// <summary>
    /// Each star needs both a button and an image, since the popup takes them as pairs and has a
    /// full and an empty sprite to put into the image.
    /// </summary>
    private static SceneObject Star(int number) => Picture(Icon.Star.Sprite, 132).GivingWay().AsButton($"rating-{number}");
}
