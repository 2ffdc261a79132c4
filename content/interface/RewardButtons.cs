using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>The three ways to take what a card offers. Unless it is made of a given object, a button fills its room and is named after its kind.</summary>
public static class RewardButtons
{
    public static RewardButtonUI Free(string placement, string words, SceneObject? on = null) =>
        Dress(on, Green, new() { Type = ButtonType.Get, PlacementName = placement }, Label(words, On(Green, 42)));

    public static RewardButtonUI Video(string placement, string words, SceneObject? on = null)
    {
        var (film, token) = (Picture(Icon.Video.Sprite, 58), Picture(Icon.SkipToken.Sprite, 58));
        var looks = new RvRewardButtonClickLogicData { VideoLook = film, TokenLook = token };
        var content = Row(Tight, film, token, Label(words, On(Blue, 38)));
        return Dress(on, Blue, new() { Type = ButtonType.RV, PlacementName = placement, ClickLogicData = looks }, content);
    }

    public static RewardButtonUI Gems(string placement, int gems)
    {
        var label = Label("", On(Plum, 46));
        var price = new GemRewardButtonClickLogicData { GemPrice = gems, GemPriceText = label.Get<Text>(), GemPriceFormat = $"{{0}} {Icon.Gem.Inline}" };
        return Dress(null, Plum, new() { Type = ButtonType.Gem, PlacementName = placement, ClickLogicData = price }, label);
    }

    private static RewardButtonUI Dress(SceneObject? on, Tone tone, RewardButtonUI button, SceneObject content) =>
        (on ?? Box().Named($"take_{button.Type}".ToLowerInvariant()).Full()).GivingWay(tone, Round).Holding(content.At(0.5f, 0.5f)).Add(button);
}
