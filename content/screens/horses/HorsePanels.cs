/*
 * Builds the preview, the stats and the traits of a horse, each as an object that carries the
 * component which runs it. The stats and traits panels begin empty and give that component their
 * own object as container, with a template for one line. Bars and colours are worked out from the
 * component while drawing, so they follow its values.
 */
using Content.Horses;
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What the screens tell about one horse. Both panels are as wide as there is room, and as high as their lines.</summary>
public static class HorsePanels
{
    private const float TraitHeight = 56;

    private static readonly Template StatLine = new("StatLine", one =>
    {
        var stat = new StableStatUI { IconIMG = new(), NameText = new() { Style = Body, Align = 0 }, StatText = new() { Style = Body with { Size = 40 } } };
        var words = Row(Tight, Box().Wide().With(stat.NameText), Box().With(stat.StatText)).Wide();
        var bar = Box().Size(Rectangle.Fill, 20).On((brush, box) => brush.Bar(box, ShareOf(stat), ToneOf(stat.Type)));
        one.Wide().With(new Row { Gap = Near }, stat).Holding(Box().Size(64, 64).With(stat.IconIMG), Column(Hair, words, bar).Wide());
    });

    private static readonly Template TraitLine = new("TraitLine", one =>
    {
        var description = new Text { Style = On(Grey, 34) };
        var rarity = new Text { Style = Small with { Size = 32 } };
        // Both faces fill the same line, so only one of them should be in sight at a time; the
        // trait holds the two.
        var unlocked = Row(Tight, Picture(Icon.Rosette.Sprite, 44), Box().With(description)).Pad(Near, 0, Near, 0).Full();
        var locked = Row(Tight, Picture(Icon.Lock.Sprite, 40), Label("Comes with", rarity.Style), Box().With(rarity)).Pad(Near, 0, Near, 0).Full();
        var trait = new ModifierUI { UnlockedContent = unlocked, LockedContent = locked, DescriptionText = description, RarityText = rarity };
        unlocked.On((brush, box) =>
        {
            // The trait's rarity is not known while the line is built, so the style is set on each
            // draw. Theme has to be named, because this class's own ToneOf for stats hides the one
            // for rarities.
            description.Style = On(Theme.ToneOf(trait.Rarity), 34);
            brush.Raised(box, Theme.ToneOf(trait.Rarity), 20);
        });
        locked.On(static (brush, box) => brush.Hole(box, 20));
        one.Size(Rectangle.Fill, TraitHeight).With(trait).Holding(unlocked, locked);
    });

    /// <summary>With a <see cref="HorsePreviewUI"/>. The picture keeps its proportions in it.</summary>
    public static SceneObject Preview(Template horse)
    {
        // The same image and render go on the box and into the preview component, so what it does
        // to them shows in this box.
        var picture = new Image();
        var turn = new PreviewRender();
        return Box().Named("preview").With(picture, turn, new HorsePreviewUI { PreviewRenderTemplate = horse, PreviewIMG = picture, PreviewRender = turn });
    }

    /// <summary>With a <see cref="StablesStatsUI"/>.</summary>
    public static SceneObject Stats()
    {
        var lines = Column(Near).Named("stats").Wide();
        return lines.With(new StablesStatsUI { Container = lines, StatUITemplate = StatLine });
    }

    /// <summary>With a <see cref="StableModifiersUI"/>.</summary>
    public static SceneObject Traits()
    {
        var lines = Column(Near).Named("traits").Wide();
        return lines.With(new StableModifiersUI
        {
            Container = lines,
            ModifierUITemplate = TraitLine,
            Placeholders = [HorseRarities.Rare, HorseRarities.Epic, HorseRarities.Legendary],
        });
    }

    /// <summary>Levels have no end, so a bar only comes near its own: the best newborn fills two thirds.</summary>
    private static float ShareOf(StableStatUI stat)
    {
        // The measure is the highest value in the first Legendary set. A value of 0 gives an empty
        // bar, the best gives 1 - 1/3, and twice the best gives 1 - 1/9, about 0.89.
        var best = HorseStats.Sets.StatsByRarity[Rarity.Legendary][0].Stats[stat.Type].Highest;
        return 1 - MathF.Pow(3, -stat.Value / best);
    }

    /// <summary>
    /// Stats without a case of their own are Honey, and so is any added later.
    /// </summary>
    private static Tone ToneOf(StatType stat) => stat switch
    {
        StatType.Luck => Green,
        StatType.Speed => Blue,
        _ => Honey,
    };
}
