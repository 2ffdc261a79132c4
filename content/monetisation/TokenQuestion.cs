/*
 * Builds a card with two buttons over a veil, one for seeing the photos and one for skipping them,
 * and tells the scripted player how to answer it. Template makes both buttons with Choice and
 * hands them to a QuestionCard, where yes means the photos and no means skipping. Answer later
 * finds that component in the world and presses its no button.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>Asks whoever has begun to spend skip tokens whether he would rather see the album.</summary>
internal static class TokenQuestion
{
    private const string Name = "TokenQuestion";

    /// <summary>
    /// The type alone is not enough: the object must also bear this screen's name, or the answer is
    /// null and nothing is clicked.
    /// </summary>
    internal static readonly Answer Answer =
        new(static hand => hand.World.Find<QuestionCard>() is { Object.Name: Name } card ? hand.LookAndClick(card.NoButton) : null);

    public static Template Template { get; } = Screen.Make(Name, one =>
    {
        var pages = Choice(Blue, "See the photos", Icon.Album, "see_photos").Confirming();
        var skip = Choice(Cream, "Skip them", Icon.SkipToken, "skip_photos");
        var sheet = Column(
            Wide,
            Label("Would you like to see the photos in Rose's album, or skip them while you have tokens?", Lead, 3, 0.5f).Wide(),
            Row(Gap, skip, pages),
            Label("You can change that in the settings.", Small));
        one.Get<Canvas>().Order = ScreenOrder.Cards;
        one.Add(Veil(Card("Rose's album", Blue, 960, Rectangle.Fit, sheet.Pad(52, 84, 52, 42).Wide())));
        one.Add(new QuestionCard { YesButton = pages.Get<SimpleButtonUI>(), NoButton = skip.Get<SimpleButtonUI>() });
    });

    private static SceneObject Choice(Tone tone, string words, Icon icon, string name) => Press(tone, words, icon, 42).Size(410, 104).AsButton(name);
}
