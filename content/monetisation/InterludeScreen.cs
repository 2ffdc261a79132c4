using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>What is shown in place of a film: a few cards about life on the ranch.</summary>
internal static class InterludeScreen
{
    private static readonly (Icon Icon, string Text, Tone Tone)[] Cards =
    [
        (Icon.Pony, "Biscuit smells coins from fifty metres.", Honey),
        (Icon.Heart, "Horses grow with good feed. So do friendships.", Red),
        (Icon.Till, "Guests pay more at places that you have improved.", Blue),
        (Icon.Breed, "Foals take after their parents. Mostly.", Plum),
        (Icon.Break, "Jacob is still hitting that boulder.", Green),
    ];

    public static Template Template { get; } = new("Interlude", one =>
    {
        var (countdown, close) = (Label("10", On(Honey, 50)), Close().With(new SimpleButtonUI()));
        var pages = Box([.. Cards.Select(Card)]).Full();
        var interlude = new Interlude { Pages = pages.Children, Countdown = countdown.Get<Text>(), CloseButton = close.Get<BaseButtonUI>() };
        one.Full().With(new Canvas { Order = ScreenOrder.Cards }, new Shield(), interlude)
            .On(static (brush, box) => brush.Panel(box, 0, Color.Hex(0xFCE3B4), Color.Hex(0xF2A98B)))
            .Holding(
                pages,
                Box(countdown).Size(96, 96).At(0, 0, 48, 40).On((brush, box) => brush.Clock(box, interlude.Left, Honey)),
                Label("Stay until the clock runs out, and the reward is yours.", Lead).At(0.5f, 0, 0, 60),
                Column(Hair, close, Label("Leave without it", Small)).At(1, 0, -30, 40));
    });

    private static SceneObject Card((Icon Icon, string Text, Tone Tone) card) => Column(Wide,
        Box(Picture(card.Icon.Sprite, 380).Swings(Motions.Bob)).Size(560, 500).On((brush, box) => brush.Window(box, card.Tone.Top, card.Tone.Bottom)),
        Label(card.Text, Lead, 2, 0.5f).Size(620, 130)).Pad(60, 60, 60, 30).At(0.5f, 0.5f).OnCard().Comes(Motions.Pop);
}
