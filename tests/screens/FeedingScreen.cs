/*
 * Builds a feeding popup as a template and gives it its behaviour. The recipe makes the button and
 * the label first, sets them in a card, and then hands their components to FeedingUI through its
 * required properties. Clicks do nothing of this screen's own until Initialize has attached the
 * handlers, and a second call would attach them twice.
 */
namespace Content.Screens; // before the next lines, since the program has a Screen of its own

using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

public static class FeedingScreen
{
    public static readonly Template Template = Screen.Make("Feeding", one =>
    {
        var feed = Press(Green, "Feed", Icon.Feed).AsButton("feed");
        var amount = Label("3", Lead);
        var card = Popup("Feeding time", Honey, 560, 340, Column(Near, Purse(Icon.Apple, amount), feed).Pad(70));
        // Popup supplies the child named close; the click component is added here.
        var close = card.Child("close")!.With(new SimpleButtonUI());
        one.Add(Veil(card));
        one.Add(new FeedingUI
        {
            Settings = ScreenOrder.Feeding,
            Amount = amount.Get<Text>(),
            FeedButton = feed.Get<BaseButtonUI>(),
            CloseButton = close.Get<BaseButtonUI>(),
        });
    });
}

public sealed class FeedingUI : UIRootElementMono
{
    public required Text Amount { get; init; }
    public required BaseButtonUI FeedButton { get; init; }
    public required BaseButtonUI CloseButton { get; init; }

    public override IProgressOperation Initialize()
    {
        FeedButton.OnClicked += () => Amount.Value = "2";
        CloseButton.OnClicked += () => Hide();
        return base.Initialize();
    }
}
