/*
 * Offers two button templates that shorten the work of a machine. Both get their look from `Dress`
 * and their behaviour from a `RewardButtonWithInfoUI`, and differ in type, placement name and
 * click data.
 */
using Content.Screens;
using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

/// <summary>Buttons beside a machine that save some of its time: for a film, or for gems.</summary>
internal static class SkipButtons
{
    private const float Size = 60;

    public static Template Video { get; } = new("SkipByVideo", one =>
    {
        var (film, token, info) = (Picture(Icon.Video.Sprite, Size), Picture(Icon.SkipToken.Sprite, Size), Label("", On(Honey, 40)));
        // Both pictures stand in the row, and the click data gets each of them as an object of its
        // own, apart from the info text, so that they can be handled separately.
        Dress(one, Honey, Row(Tight, film, token, info)).Add(new RewardButtonWithInfoUI
        {
            Type = ButtonType.RV,
            PlacementName = "SkipConverterVideo",
            InfoText = info.Get<Text>(),
            ClickLogicData = new RvRewardButtonClickLogicData { VideoLook = film, TokenLook = token },
        });
    });

    public static Template Gems { get; } = new("SkipForGems", one =>
    {
        var (price, info) = (Label("", On(Plum, 44)), Label("", On(Plum, 34)));
        // The doubled braces survive the interpolation as a plain {0}, so the format still has its
        // place for the price, followed by the gem.
        Dress(one, Plum, Column(0, price, info)).Add(new RewardButtonWithInfoUI
        {
            Type = ButtonType.Gem, PlacementName = "SkipConverterGems", InfoText = info.Get<Text>(),
            ClickLogicData = new GemRewardButtonClickLogicData { GemPriceText = price.Get<Text>(), GemPriceFormat = $"{{0}} {Icon.Gem.Inline}" },
        });
    });

    private static SceneObject Dress(SceneObject one, Tone tone, SceneObject content) =>
        one.With(new Rectangle()).Pad(22, 10, 22, 12).GivingWay(tone, Round).Holding(content);
}
