/*
 * Gathers the looks that offer windows refer to by key. Libraries joins the background, text and
 * discount styles and the templates for lower areas into one config; SampleWindows extends it with
 * its entries, and OfferShowroom borrows its presets. The zone and cell templates lay out empty
 * labels and images and hand them to a view component, which fills them later. Pill and Cell are
 * the builders that these templates share.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Monetisation;

/// <summary>What offer windows are dressed with: their colours, and the parts of their lower areas.</summary>
internal static class OfferStyles
{
    /// <summary>
    /// Configs name styles and stats by these words, and the libraries below list them under the
    /// same words. A new key needs an entry there too, or it has nothing to match.
    /// </summary>
    public const string Note = "Note", RedRibbon = "Red";
    public const string Damage = "damage", Time = "time", Income = "income", Speed = "speed";

    private static readonly Template Hollow = new("Hollow", static one => one.Wide().Pad(Near, Tight, Near, Tight).InHole());

    private static readonly Template OneText = new("OneText", static one =>
    {
        var text = Label("", On(Honey, 64)).Named("amount");
        one.Add(new SimpleTextDownAreaZone { Text = text.Get<Text>(), BackgroundImage = Pill(one, text) });
    });

    /// <summary>
    /// In the format the doubled braces leave {0:F0} for the income, which is shown without
    /// decimals: 12.6 becomes "13 an hour".
    /// </summary>
    private static readonly Template HorseInfo = new("HorseInfo", static one =>
    {
        var name = Label("", On(Honey, 50)).Named("horse name");
        var income = Label("", On(Honey, 38));
        one.Add(new HorseInfoDownAreaZone
        {
            HorseNameText = name.Get<Text>(),
            PassiveIncomeText = income.Get<Text>(),
            PassiveIncomeFormat = $"{Icon.Coin.Inline} {{0:F0}} an hour",
            BackgroundImage = Pill(one, Row(Wide, name, income)),
        });
    });

    private static readonly Template Stat = new("Stat", static one =>
    {
        var icon = Box().Size(76, 76);
        var name = Label("", Small);
        var bonus = Label("", Lead);
        one.With(new Rectangle(), new Row { Gap = Near }).Holding(icon, Column(0, name, bonus).Aligned(0));
        one.Add(new StatBonusCellView { Icon = icon.Add(new Image()), StatNameText = name.Get<Text>(), BonusText = bonus.Get<Text>() });
    });

    /// <summary>
    /// Has to stay below the templates: static initialisers run from top to bottom, and Hollow,
    /// OneText, HorseInfo and Stat would still be null if this ran first.
    /// </summary>
    public static RvOfferWindowsConfig Libraries { get; } = new()
    {
        BackgroundStylesLibrary = new(
        [
            Style(PopupStylePreset.Yellow, Honey),
            Style(PopupStylePreset.Violet, ToneOf(Rarity.Epic)),
            Style(PopupStylePreset.Purple, Plum),
            Style(PopupStylePreset.LightBlue, Blue),
            Style(PopupStylePreset.Green, Green),
        ]),
        TextZoneStylesLibrary = new([new(Note, Well)]),
        DiscountZoneStylesLibrary = new([new(RedRibbon, Red.Bottom)]),
        DownAreaPresets = new(
            new SimpleTextPreset(OneText),
            new HorseInfoPreset(HorseInfo),
            new ShowResourcesPreset(
                [
                    new(PurchasableItemContainerSize.Small, Cell(60), 0.8f),
                    new(PurchasableItemContainerSize.Normal, Cell(84)),
                    new(PurchasableItemContainerSize.Big, Cell(110), 1.7f),
                ],
                Hollow),
            new StatBonusPreset(
                [
                    new(Damage, "Strength", Icon.Flame.Sprite),
                    new(Time, "Lasts", Icon.Clock.Sprite),
                    new(Income, "Pays", Icon.Coin.Sprite),
                    new(Speed, "Speed", Icon.Speed.Sprite),
                ],
                Stat,
                Hollow)),
    };

    /// <summary>
    /// One tone colours two places: its top goes to the Main slot and its bottom to the lower area.
    /// </summary>
    private static PopupStyleDefinition Style(PopupStylePreset preset, Tone tone) =>
        new(preset, [new(PopupZoneSlot.Main, tone.Top), new(PopupZoneSlot.DownArea, tone.Bottom)]);

    /// <summary>A glossy plate that reaches up onto the stage. Gives the image that colours it.</summary>
    private static Image Pill(SceneObject one, SceneObject content)
    {
        const float Height = 88, Overlap = 58;
        var plate = new Image { IsPlain = true, Radius = Height / 2, Color = Honey.Bottom };
        var pill = Box(content).Size(Rectangle.Fit, Height).Pad(Wide, 0, Wide, Hair).At(0.5f, 1);
        // The order here is the order of drawing: shadow, then plate, then gloss. The gloss is
        // only see-through white, so it suits whatever colour the zone gives the plate.
        pill.On(static (brush, box) => brush.Shadow(box.Move(0, 8), Height / 2, 9, Shade)).With(plate).On(static (brush, box) =>
        {
            brush.Panel(box, Height / 2, Color.Hex(0xFFFFFF, 0.4f), Color.Hex(0xFFFFFF, 0));
            brush.Ring(box, Height / 2, 4, Color.Hex(0xFFFFFF, 0.8f), Color.Hex(0xFFFFFF, 0.3f));
        });
        // Only 88 - 58 = 30 of height is claimed in the layout. The pill is 88 high and stands on
        // the lower edge, so its upper 58 reach over what comes above.
        one.Size(Rectangle.Fill, Height - Overlap).Holding(pill);
        return plate;
    }

    /// <summary>
    /// Only the icon grows with the size; the count keeps its letters at 56.
    /// </summary>
    private static Template Cell(float size) => new("Good", one =>
    {
        var icon = Box().Size(size, size);
        var count = Label("", Lead with { Size = 56 });
        one.With(new Rectangle(), new Row { Gap = Tight }).Holding(icon, count);
        one.Add(new UIOfferResourceCell { ResourceImage = icon.Add(new Image()), ResourceTextCount = count.Get<Text>() });
    });
}
