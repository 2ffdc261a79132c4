using Content.Screens;
using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;
using Ways = Content.Screens.Ways;

/// <summary>The buttons of offer windows. Each is named after what it costs.</summary>
internal static class OfferButtons
{
    private const float Tall = 112, Low = 92, Letters = 50;

    private static readonly Movement Breath = Ways.Pulse with { Scale = 1.025f }; // they are wide, and would leave their card

    /// <summary>Only what costs nothing is taken by a key.</summary>
    public static Template Get { get; } = new("get", one =>
        Dress(one, Green, Tall, Label("Take it, it's free!", On(Green, Letters))).Swings(Breath).Confirming().Add(new RewardButtonUI()));

    public static Template Continue { get; } = new("continue", one =>
        Dress(one, Cream, Low, Label("No, thanks", On(Cream, 42))).Add(new RewardButtonUI { Type = ButtonType.Continue }));

    public static Template Video { get; } = new("watch", one =>
    {
        var film = Label($"{Icon.Video.Inline} Watch and take", On(Blue, Letters));
        var token = Label($"{Icon.SkipToken.Inline} Take for a token", On(Blue, Letters));
        Dress(one, Blue, Tall, Box(film, token)).Swings(Breath).Add(new RewardButtonUI
        {
            Type = ButtonType.RV,
            ClickLogicData = new RvRewardButtonClickLogicData { VideoLook = film, TokenLook = token },
        });
    });

    public static Template Payment { get; } = new("pay", one =>
    {
        var (price, before) = (Label("", On(Green, Letters)).Named("price"), Label("", On(Green, 32)));
        var struck = Box(before.On(static (brush, box) => brush.Panel(Rect.Around(box.Middle, box.Width + Tight, 5), 2, Bad))).Off();
        Dress(one, Green, Tall, Row(Gap, struck, price)).Add(new RewardButtonUI
        {
            Type = ButtonType.Payment,
            ClickLogicData = new PaymentRewardButtonClickLogicData
            {
                PriceText = price.Get<Text>(),
                DiscountText = before.Get<Text>(),
                CurveTweensMediator = struck.Comes(Ways.Stamp).Add(new CurveTweensMediator()),
            },
        });
    });

    public static Template Gems(int price) => new("gems", one =>
    {
        var label = Label("", On(Plum, 46));
        var data = new GemRewardButtonClickLogicData { GemPrice = price, GemPriceText = label.Get<Text>(), GemPriceFormat = $"{Icon.Gem.Inline} {{0}}" };
        Dress(one, Plum, Low, label).Add(new RewardButtonUI { Type = ButtonType.Gem, ClickLogicData = data });
    });

    private static SceneObject Dress(SceneObject one, Tone tone, float height, SceneObject content) =>
        one.Size(Rectangle.Fill, height).GivingWay(tone, Round).Holding(content);
}
