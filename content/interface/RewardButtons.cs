using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Interface;

/// <summary>The ways to take a reward. Each has its colour and its sign wherever it is met, so a player knows the cost before he reads.</summary>
public static class RewardButtons
{
    public static RewardFace Free(string words, float letters = 42) => new(ButtonType.Get, Green, Label(words, On(Green, letters)));

    public static RewardFace Continue(string words, float letters = 42) => new(ButtonType.Continue, Cream, Label(words, On(Cream, letters)));

    /// <summary>Says what it takes: a look at a photo in the album, or a skip token while there is one.</summary>
    public static RewardFace Video(string words, float letters = 40)
    {
        var film = Sign(Icon.Album, "see a photo first");
        var token = Sign(Icon.SkipToken, "1 skip token");
        var paid = Label(words, On(Blue, letters)).Named("paid");
        return new(ButtonType.RV, Blue, Box(film, token, paid), new RvRewardButtonClickLogicData { VideoLook = film, TokenLook = token, PaidLook = paid });

        SceneObject Sign(Icon icon, string cost) =>
            Row(Tight, Picture(icon.Sprite, 1.4f * letters), Column(0, Label(words, On(Blue, letters)), Label(cost, On(Blue, 0.65f * letters))));
    }

    public static RewardFace Gems(int price, float letters = 46)
    {
        var label = Label("", On(Plum, letters));
        return new(ButtonType.Gem, Plum, label, new GemRewardButtonClickLogicData
        {
            GemPrice = price,
            GemPriceText = label.Get<Text>(),
            GemPriceFormat = $"{{0}} {Icon.Gem.Inline}",
        });
    }

    /// <summary>
    /// Shows the store's price as soon as it is told what it sells, and at a discount the former one, struck out. Once that is sold out, it shows
    /// how long the day still lasts.
    /// </summary>
    public static RewardFace Store(float letters = 38)
    {
        var price = Label("", On(Honey, letters)).Named("price");
        var before = Label("", On(Honey, 0.64f * letters));
        var struck = Box(before.On(static (brush, box) => brush.Panel(Rect.Around(box.Middle, box.Width + Tight, 5), 2, Bad))).Off();
        return new(ButtonType.Payment, Honey, Row(Gap, struck, price), new PaymentRewardButtonClickLogicData
        {
            PriceText = price.Get<Text>(),
            NextDay = UntilNextDay(price),
            DiscountText = before.Get<Text>(),
            CurveTweensMediator = struck.Comes(Motions.Stamp).Add(new CurveTweensMediator()),
        });
    }

    /// <summary>Counts down in a label while it is enabled. The day ends for everybody at the same moment, which is no midnight for most.</summary>
    public static DailyResetTimerUI UntilNextDay(SceneObject label) => label.Add(new DailyResetTimerUI { TimeText = label.Get<Text>(), Enabled = false });
}
