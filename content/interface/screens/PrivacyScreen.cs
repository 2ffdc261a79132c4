using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What happens to what the game knows about its player: nothing.</summary>
public static class PrivacyScreen
{
    private const string Words =
        "Everything that you do on your ranch stays on this computer: your progress, your settings, and a diary that helps to find faults. "
        + "The game sends nothing to anybody, and it asks for nothing.";

    public static readonly Template Template = Screen.Make("PrivacyCard", one =>
    {
        var content = Column(
            Wide,
            Picture(Icon.Privacy.Sprite, 150).Swings(Ways.Bob),
            Label(Words, Body, 6, 0.5f).Size(560, Rectangle.Fit)).Pad(60, 84, 60, 40);
        var card = Popup("Privacy", Green, 720, 540, content);
        var close = card.Child("close")!.With(new SimpleButtonUI());
        one.Get<Canvas>().Order = ScreenOrder.Cards;
        one.Add(Veil(card));
        one.Add(new PrivacyCard { CloseButton = close.Get<SimpleButtonUI>() });
    });
}
