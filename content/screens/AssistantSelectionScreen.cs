/*
 * Builds the screen on which the player picks one of two helpers. Template makes both cards
 * through Card, lays them in a row under a banner, and hands cards and row to
 * AssistantSelectionUI. The cards differ in title, colour, number of stars and the template of
 * their button, free or for a video.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Two cards: the usual helper for nothing, and the fast one for a film.</summary>
public static class AssistantSelectionScreen
{
    private const float Width = 440, Height = 720, ButtonHeight = 100, Letters = 48;

    /// <summary>
    /// Ends at 0 where it began, with its peak at 0.4, so what it moves comes back to its first
    /// size.
    /// </summary>
    private static readonly Curve ThereAndBack = new((0, 0), (0.4f, 1), (1, 0));

    private static readonly Template Free = new("take_get", one => RewardButtons.Free("Hire", Letters).Dress(one.Full()));
    private static readonly Template Video = new("take_rv", one => RewardButtons.Video("Hire", Letters).Dress(one.Full()));

    internal static readonly Answer Answer = Answer.To<AssistantSelectionUI>(static (helpers, hand) => hand.TakeWhatIsFree(helpers));

    public static readonly Template Template = Screen.Make("AssistantSelection", one =>
    {
        var basic = Card("Helper", Green, speed: 1, Free);
        var star = Card("Star helper", Honey, speed: 3, Video);
        // Hangs on the sheet, not on the part that shrinks when pressed, so it keeps its own pulse
        // during a click.
        star.Sheet.Add(Tag("Much faster!", Plum, 32).At(0.5f, 0, 0, -26).Swings(Motions.Pulse));
        // Made beforehand because the box that lays out the cards and the screen's logic below
        // must share this one instance.
        var row = new HorizontalListLayoutGroup { Spacing = 70 };
        var cards = Box(basic.Object, star.Object).Size(Width, Height).At(0.5f, 0.5f, 0, 70).With(row);
        one.Add(Veil(Box(Banner("Who shall help you?", Honey).At(0.5f, 0, 0, 44).Comes(Motions.Drop), cards).Full()));
        one.Add(new AssistantSelectionUI
        {
            Settings = ScreenOrder.AssistantSelection,
            AnimationPreset = new(new(1.05f), 0.9f, ThereAndBack),
            BasicAssistantCard = basic,
            RVAssistantCard = star,
            CardsLayoutGroup = row,
        });
    });

    private static AssistantCardUI Card(string title, Tone tone, int speed, Template button)
    {
        var portrait = new Image();
        // Without text here; the card's logic gets it as DescriptionText, as it gets the empty
        // portrait and the empty box for the button.
        var words = Label("", Body, 2, 0.5f).Size(Rectangle.Fill, 84);
        var buttons = Box().Size(Rectangle.Fill, ButtonHeight);
        var window = Box(Box().Size(320, 320).At(0.5f, 1, 0, -4).With(portrait)).Size(Rectangle.Fill, 330)
            .On((brush, box) => brush.Window(box, tone.Top, tone.Bottom));
        var pace = Row(Tight, Picture(Icon.Speed.Sprite, 50), Stars(speed, 46)).Pad(16, 6, 16, 6).InHole();
        // Starts switched off; the tween in the mediator below is what switches it on.
        var burst = Box().Full().With(new Confetti { Count = 40 }).Off();
        var pressed = Box(Column(Tight, window, Label(title, Heading), words, pace, buttons).Pad(20, 20, 20, 28).Full()).Full()
            .OnCard();
        // Two layers: the click scales pressed alone, so the confetti beside it isn't shrunk
        // along.
        var sheet = Box(pressed, burst).Full();
        var card = new AssistantCardUI
        {
            RewardButtonTemplates = [button],
            ButtonsContainer = buttons,
            Sheet = sheet,
            DescriptionText = words.Get<Text>(),
            IconImage = portrait,
            ScaleClickedAnimation = pressed.Add(new CurveScaleTween { Scale = new(0.92f), Duration = 0.22f, Curve = ThereAndBack, ManualStart = true }),
            TweensMediator = sheet.Add(new CurveTweensMediator { Tweens = [sheet.Add(new SwitchesOn(burst))] }),
        };
        // The card's logic sits on this outer box, the one of fixed size. It must be added before
        // Template reads the card's Object to put it in the row.
        Box(sheet).Named(title).Size(Width, Height).Add(card);
        return card;
    }
}
