/*
 * Builds the pieces from which StablesScreen puts together its view of the chosen horse. The
 * methods for name, status, experience and income first make labels, pictures or bars, then hand
 * them to a component on the enclosing element, which works on them later. The screen fetches
 * those components from the returned elements and passes them to its own. Nothing is kept here
 * between calls; the one link between two pieces is the NameFieldUI that NameField makes and Glow
 * reads for its colour.
 */
using Content.Interface;
using Content.Stables;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What the stables screen shows of the chosen horse, and the buttons with which it is cared for.</summary>
internal static class StablesParts
{
    /// <summary>
    /// Needed when the label is built and again when its style is replaced; with two different
    /// values the name would change its size as it takes on its colour.
    /// </summary>
    private const float NameSize = 78;

    /// <summary>Light behind the horse, in the colour of its rarity.</summary>
    public static SceneObject Glow(NameFieldUI horse) =>
        Box().Size(100, 100).Swings(Motions.Turn).On((brush, box) => brush.Glory(box.Middle, ToneOf(horse.Rarity)));

    public static SceneObject NameField()
    {
        var name = Label("", On(Grey, NameSize)).Named("horse_name");
        var rarity = Label("", On(Grey, 34));
        var pencil = IconButton(Icon.Pencil, 64, Cream).AsButton("rename");
        // The same three objects go into the field's array and into the row below, so the
        // component works on the very stars that are shown.
        SceneObject[] stars = [Free(Icon.Star, 54), Free(Icon.Star, 54), Free(Icon.Star, 54)];
        var field = new NameFieldUI
        {
            NameText = name.Get<Text>(),
            RarityText = rarity.Get<Text>(),
            Stars = stars,
            RenameButton = pencil.Get<SimpleButtonUI>(),
        };
        // The rarity is read while drawing, not while building, so the tag takes the colour of
        // whichever horse the field holds by then. The field must therefore exist before the tag.
        var tag = Box(rarity).Pad(24, 4, 24, 7).On((brush, box) => brush.Raised(box, ToneOf(field.Rarity), 20));
        return Column(Tight, Row(Near, name, pencil), Row(Near, tag, Row(0, stars))).With(field).On((_, _) =>
        {
            field.NameText.Style = On(ToneOf(field.Rarity), NameSize);
            field.RarityText.Style = On(ToneOf(field.Rarity), 34);
        });
    }

    public static SceneObject Status()
    {
        var icon = new Image();
        var words = Label("", Body).Named("status");
        var time = Label("", Body.In(Soft)).Named("time_left");
        // Both components sit on the plate, from which the screen fetches each. The timer's
        // Content is the time label alone, not the plate with its picture and words.
        return Row(Tight, Box().Size(52, 52).With(icon), words, time)
            .Pad(Near, Hair, Gap, Hair)
            .OnPlate()
            .With(new HorseStatusLabelUI { IconIMG = icon, StatusText = words.Get<Text>() }, new TimerUI { TimerText = time.Get<Text>(), Content = time });
    }

    public static SceneObject Experience()
    {
        var star = Level("", 104).Named("horse_level");
        var bar = Progress(Honey, 36, isCyclic: false).Named("experience");
        // One element is both cover and bearer of the level's number, so the number grows with the
        // star when the cover is scaled.
        return Row(Near, star, Column(Hair, Label("Experience", Small).Wide(), bar).Wide()).Wide().With(new ExperienceProgressBar
        {
            SliderProgressBar = bar.Get<SliderProgressBar>(),
            LevelCover = star,
            LevelText = star.Get<Text>(),
            LevelCoverScaleFactor = 1.5f,
            LevelCoverScaleDuration = 0.4f,
        });
    }

    public static SceneObject Income()
    {
        var amount = Label("", Lead.In(Theme.Good) with { Size = 42 }).Named("income");
        // The hours are written into the text once, at building.
        var words = Column(0, Label("Brings in", Body), Label($"for up to {StablesPart.HoursInPile} hours", Tiny)).Aligned(0).Wide();
        return Row(Near, Picture(Icon.Coin.Sprite, 52).Swings(Motions.Pulse), words, amount)
            .Pad(Near, Near, Gap, Near)
            .Wide()
            .InHole()
            .With(new PassiveIncomeLabelUI { IncomeText = amount.Get<Text>(), IncomeTextFormat = "{0} an hour" });
    }

    /// <param name="seconds">Until the horse is ready for more.</param>
    /// <param name="price">Kindness has none.</param>
    public static SceneObject Care(string name, Tone tone, Icon icon, string word, float seconds, SceneObject? price = null)
    {
        var words = Label(word, On(tone, 44));
        // Without a price the word stands alone, otherwise above the price. The word is also part
        // of the placement's name: "Feed" gives "FeedHorse", so rewording a button renames its
        // placement too.
        return Pressable(tone, Round, Row(Tight, Picture(icon.Sprite, 76), price == null ? words : Column(0, words, price)))
            .Named(name)
            .Size(232, 116)
            .With(new RewardButtonUI { Type = ButtonType.Get, PlacementName = $"{word}Horse", ClickCooldown = seconds });
    }
}
