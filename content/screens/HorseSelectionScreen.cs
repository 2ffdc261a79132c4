/*
 * Builds the screen on which the player picks a first horse, and the card that stands for a horse
 * on offer. Make lays out a stage with the large preview and an empty row beside it;
 * HorseSelectionUI gets that row together with the Card template. Windows and shadows are painted
 * by closures that read the bound or selected horse at each painting, so their colours follow it.
 * ToneOf turns that horse into colours, also while there is none.
 */
using Content.Horses;
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A few horses as cards that say who they are, and beside them the chosen one, large and to be turned by hand.</summary>
public static class HorseSelectionScreen
{
    private const int Gems = 20;
    /// <summary>
    /// The stage takes 510 and a card 324, so that three cards, for example, need 1482 before any
    /// gap or margin.
    /// </summary>
    private const float LeastWidth = 1700;

    /// <summary>
    /// Rises to 1 at 0.4 of its time and falls back to 0, so that as the ease of a punch it leaves
    /// the card at the size it had.
    /// </summary>
    private static readonly Curve Spring = new((0, 0), (0.4f, 1), (1, 0));

    private static readonly Template Card = new("HorseCard", one =>
    {
        // Made before the objects, since the painters below capture it. The components created
        // here are attached to objects further down, and it must be these same instances, or the
        // card would drive something that is not shown.
        var card = new HorseSelectionCardUI
        {
            Content = new(),
            ClickFadeTarget = new(),
            AnimationRect = new(),
            SelectionRect = Box().Named("chosen").Full().On(static (brush, box) => brush.Ring(box.Grow(9), RoundLarge + 9, 10, Honey.Top, Honey.Bottom)),
            HeaderRect = Tag("Once in a lifetime", Plum, 30).At(0.5f, 0, 0, -24).Swings(Motions.Pulse),
            HeaderText = new() { Style = Lead },
            CharacterText = new() { Style = Small.In(Ink), Lines = 2 },
            DescriptionText = new() { Style = Small },
            IconIMG = new() { Radius = 24 },
            GoldShinyEffect = new(),
            DescriptionTextFormat = "earns {0} an hour",
            SelectButton = new(),
            RewardButtonsSwitcher = new() { Buttons = Prices() },
        };
        var portrait = Box(Box().Full().With(card.IconIMG)).Pad(4).Size(Rectangle.Fill, 286)
            .On((brush, box) => PaintWindow(brush, box, card.BindingData));
        var character = Box().Size(Rectangle.Fill, 74).With(card.CharacterText);
        var income = Row(Tight, Picture(Icon.Income.Sprite, 38), Box().With(card.DescriptionText));
        var buttons = Box([.. card.RewardButtonsSwitcher.Buttons.Select(button => button.Object)]).Size(Rectangle.Fill, 96).With(card.RewardButtonsSwitcher);
        // From back to front: shadow, card, contents, the ring of the chosen one, the tag and the
        // gleam over all.
        var sheet = Box(
            Box().Full().With(card.ClickFadeTarget).On((brush, box) => brush.Shadow(box.Grow(10), RoundLarge, 40, ToneOf(card.BindingData).Top)),
            Box().Full().OnCard(),
            Column(Near, portrait, Box().With(card.HeaderText), character, income, buttons).Pad(19, 19, 19, 30).Full(),
            card.SelectionRect,
            card.HeaderRect,
            Box().Full().With(card.GoldShinyEffect));
        var touch = new SmartTouchHandler { Punch = new() { ClickScaleFactor = 1.04f, ClickScaleEase = Spring } };
        one.Size(324, 670).With(card.Content, card, new Button(), touch, card.SelectButton, new ButtonClickSoundUI());
        one.Add(sheet.Full().With(card.AnimationRect));
    });

    internal static readonly Answer Answer = Answer.To<HorseSelectionUI>(static (horses, hand) => hand.TakeWhatIsFree(horses));

    public static Template Make(HorseTemplates horses) => Screen.Make("HorseSelection", one =>
    {
        var horse = HorsePanels.Preview(horses.Preview);
        var name = new Text { Style = Heading };
        var character = new Text { Style = Small.In(Ink) };
        var income = new Text { Style = Small };
        // Invisible until its opacity is raised; the screen holds it as EpicRaysVFX.
        var rays = new Group { Opacity = 0 };
        var gleam = new Shine();
        var cards = Row(Gap);
        var close = Close().At(1, 0, -28, 28).With(new SimpleButtonUI());
        // The stage's painter captures this variable before the screen exists; until it is set
        // below, and while no horse is selected, the window gets the default tone.
        HorseSelectionUI? screen = null;
        var earns = Row(Tight, Picture(Icon.Income.Sprite, 38), Box().With(income));
        var label = Column(Hair, Box().With(name), Box().Size(450, 32).With(character), earns).Pad(24, 4, 24, 10);
        var stage = Box(
            Box().Full().With(rays).On(static (brush, box) => brush.RaysWithin(box.Grow(-5), box.Height * 0.75f, opacity: 0.34f)),
            Box().Full().On(static (brush, box) => brush.Podium(new(box.Middle.X, box.Bottom - 150), 380)),
            horse.Size(600, 700).At(0.5f, 0, 0, 10),
            Box().Full().With(gleam, new EffectTweener { WrapMode = EffectWrap.Once }),
            label.At(0.5f, 1, 0, 34).On(static (brush, box) => brush.Plate(box, 34)));
        stage.Named("stage").Size(510, 760).On((brush, box) => PaintWindow(brush, box, screen?.SelectedHorse));
        var panel = Row(Gap, stage, cards).At(0.5f, 0.5f, 0, 62);
        var title = Banner("Choose your first horse", Honey).At(0.5f, 0, 0, 34).Comes(Motions.Drop);
        var gems = Purses.Of(CurrencyType.Gem).At(0, 0, 28, 28);
        // Here one meets that sign for the first time.
        var album = Label($"{Icon.Album.Inline} A photo from Rose's album comes first.", On(Plum, 34)).At(0.5f, 1, 250, -48);
        one.Add(Veil(Box(title, panel, gems, close, album).Full()));
        screen = one.Add(new HorseSelectionUI
        {
            Settings = ScreenOrder.HorseSelection,
            DescriptionTextFormat = "earns {0} an hour",
            Panel = panel,
            SelectionLayoutGroup = cards,
            CloseButton = close.Get<SimpleButtonUI>(),
            Purse = gems.Get<ResourcesUI>(),
            Preview = horse.Get<HorsePreviewUI>(),
            HeaderText = name,
            CharacterText = character,
            DescriptionText = income,
            EpicRaysVFX = rays,
            SelectHorseVFX = gleam,
            SelectionCardTemplate = Card,
        });
    }, LeastWidth);

    private static void PaintWindow(Brush brush, Rect box, HorseData? horse) => brush.Window(box, ToneOf(horse).Top, ToneOf(horse).Bottom);

    /// <summary>
    /// No horse counts as the default rarity. The call names Theme because this method hides the
    /// imported one of the same name.
    /// </summary>
    private static Tone ToneOf(HorseData? horse) => Theme.ToneOf(horse?.RarityData.Rarity ?? default);

    /// <summary>
    /// Makes new buttons at each call, since a card takes their objects into its own tree and an
    /// object can't lie in two cards.
    /// </summary>
    private static RewardButtonUI[] Prices() =>
    [
        RewardButtons.Free("Take home").ForCard("FirstHorse"),
        RewardButtons.Video("Take home").ForCard("FirstHorseVideo"),
        RewardButtons.Gems(Gems).ForCard("FirstHorseGems"),
    ];
}
