/*
 * Builds the privacy card and chooses its words. The card starts with the text for a game that
 * sends nothing; PrivacyCard gets WordsFor as a function and can ask it for the text that fits the
 * addresses in use. What the player reads here is a promise, so it must change whenever the game
 * asks a server for something new.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What happens to what the game knows about its player: nothing, unless somebody has set an address.</summary>
public static class PrivacyScreen
{
    private const string Stays = "Everything that you do on your ranch stays on this computer";
    private const string SendsNothing =
        $"{Stays}: your progress, your settings, and a diary that helps to find faults. The game sends nothing to anybody, and fetches nothing.";
    private const string AsksForSettings = " To fetch its settings, the game tells a server its name, its version and a random number for this computer.";
    private const string AsksForTime = " It may ask a server for the time.";

    public static readonly Template Template = Screen.Make("PrivacyCard", one =>
    {
        var words = Label(SendsNothing, Body, 6, 0.5f).Size(560, Rectangle.Fit);
        var content = Column(Wide, Picture(Icon.Privacy.Sprite, 150).Swings(Motions.Bob), words).Pad(60, 84, 60, 40);
        var card = Popup("Privacy", Green, 720, 540, content);
        var close = card.Child("close")!.Confirming().With(new SimpleButtonUI());
        one.Get<Canvas>().Order = ScreenOrder.Cards;
        one.Add(Veil(card));
        one.Add(new PrivacyCard { CloseButton = close.Get<SimpleButtonUI>(), Words = words.Get<Text>(), WordsFor = WordsFor });
    });

    /// <summary>
    /// Each host that has been filled in adds its sentence. With the time host alone the result is
    /// Stays, a full stop and AsksForTime; the sentences begin with a space so that they can be
    /// joined like this.
    /// </summary>
    internal static string WordsFor(Addresses addresses)
    {
        var asks = (addresses.ConfigurationHost != "" ? AsksForSettings : "") + (addresses.TimeHost != "" ? AsksForTime : "");
        return asks == "" ? SendsNothing : $"{Stays}.{asks}";
    }
}
