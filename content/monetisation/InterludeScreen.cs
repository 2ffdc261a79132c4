/*
 * Builds the screen of cards that fills the time of a film. Each entry of `Cards` becomes a page,
 * and all pages go to one `Interlude` together with the countdown, the close button and the places
 * for the reward. The template only lays these parts out and connects them; the clock face is the
 * one part that reads back from the `Interlude`, through `Left`.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>What is shown in place of a film: a few cards about life on the ranch.</summary>
internal static class InterludeScreen
{
    /// <summary>
    /// A new entry is enough for a new page, as the pages are made from this list; its tone colours
    /// the stage behind the icon.
    /// </summary>
    private static readonly (Icon Icon, string Text, Tone Tone)[] Cards =
    [
        (Icon.Horse, "Rose knew every horse by its walk.", Honey),
        (Icon.Heart, "Horses grow with good feed. So do friendships.", Blue),
        (Icon.Till, "Guests pay more at places that you have improved.", Red),
        (Icon.Breed, "Foals take after their parents. Mostly.", Plum),
        (Icon.Break, "Jacob is always free on Tuesdays.", Green),
    ];

    public static Template Template { get; } = new("Interlude", one =>
    {
        var countdown = Label("10", Heading);
        var close = Close().With(new SimpleButtonUI());
        var picture = Picture(Icon.Gift.Sprite, 110);
        var reward = Label("", Heading).Named("video_reward");
        // All cards are built at once and at the same spot, one over the other, so `Interlude`
        // gets them as a list of children and not as a single page.
        var pages = Box([.. Cards.Select(Card)]).Full();
        // Has to exist before the clock below, whose painter holds on to it and reads `Left` anew
        // whenever it paints.
        var interlude = new Interlude
        {
            Pages = pages.Children,
            Countdown = countdown.Get<Text>(),
            CloseButton = close.Get<BaseButtonUI>(),
            RewardPicture = picture.Get<Image>(),
            RewardWords = reward.Get<Text>(),
            RewardOf = VideoRewards.Of,
        };
        var clock = Box(countdown).Size(110, 110).On((brush, box) => brush.Clock(box, interlude.Left, Green));
        var words = Column(0, reward, Label("Stay until the clock runs out.", Body.In(Soft))).Aligned(0);
        var promise = Row(Gap, picture, words, clock).Pad(Wide, Gap, Wide, Margin).OnPlate();
        var leave = Column(Tight, close, Label("Leave without it", Body)).Aligned(1);
        one.Full().With(new Canvas { Order = ScreenOrder.Cards }, new Shield(), interlude)
            .On(PaintBackground)
            .Holding(pages, promise.At(0.5f, 0, 0, Wide), leave.At(1, 0, -Margin, Margin));
    });

    private static void PaintBackground(Brush brush, Rect box)
    {
        brush.Panel(box, 0, Color.Hex(0xFCE3B4), Color.Hex(0xF2A98B));
        brush.Rays(box.Middle, box.Width * 0.7f, 14, White.WithOpacity(0.22f));
    }

    private static SceneObject Card((Icon Icon, string Text, Tone Tone) card)
    {
        var stage = Box(Free(card.Icon, 380).Swings(Motions.Bob)).Size(820, 500).On((brush, box) => brush.Stage(box, card.Tone));
        var words = Label(card.Text, Lead, 2, 0.5f).Size(780, 130);
        return Column(Gap, stage, words).Pad(44, 44, 44, 30).At(0.5f, 0.5f, 0, 80).OnCard().Comes(Motions.Pop);
    }
}
