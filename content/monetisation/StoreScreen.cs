/*
 * Builds the card that asks whether the player wants a product. The template lays out picture,
 * goods, notice and two buttons, and gives all but the notice to a `StoreCard`; the goods start
 * without text.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>The question of the store, which charges nothing.</summary>
internal static class StoreScreen
{
    private const string Notice = "It is on the house: nothing on this ranch ever costs real money. Would you like it?";

    public static Template Template { get; } = Screen.Make("StoreCard", one =>
    {
        var picture = Picture(Icon.Gift.Sprite, 170).Swings(Motions.Bob);
        var goods = Label("", Lead, 3).Named("goods").Wide();
        var yes = Button(Green, "Yes").Confirming();
        // Escape is bound to the refusal, so leaving by key never accepts.
        var no = Button(Cream, "No").With(new Shortcut(Key.Escape));
        var sheet = Column(
            Wide,
            Row(Wide, picture, goods).Wide().Pad(Gap).InHole(),
            Label(Notice, Body, 3, 0.5f).Wide(),
            Row(Gap, no, yes));
        one.Get<Canvas>().Order = ScreenOrder.Cards;
        one.Add(Veil(Card("A gift", Blue, 860, Rectangle.Fit, sheet.Pad(52, 84, 52, 52).Wide())));
        one.Add(new StoreCard
        {
            Picture = picture.Get<Image>(),
            Goods = goods.Get<Text>(),
            YesButton = yes.Get<SimpleButtonUI>(),
            NoButton = no.Get<SimpleButtonUI>(),
        });
    });

    /// <summary>
    /// The word is also the button's name in lower case, "yes" or "no", so a new wording changes
    /// the name by which it is known.
    /// </summary>
    private static SceneObject Button(Tone tone, string word) =>
        Press(tone, word, size: 50).Size(300, 104).AsButton(word.ToLowerInvariant());
}
