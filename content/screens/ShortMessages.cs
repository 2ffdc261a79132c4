/*
 * Builds the layer of short messages. Each row of Words becomes both a pop-up template and a pool
 * entry of 2, so a new message needs just one new row here.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Words that rise from what they speak of.</summary>
public static class ShortMessages
{
    /// <summary>
    /// A type may have one row only, since ToDictionary throws on a repeated key when the template
    /// is built.
    /// </summary>
    private static readonly (MessageType Type, string Text)[] Words =
    [
        (MessageType.TextMessage, ""),
        (MessageType.NoEnoughMoney, "Not enough coins"),
        (MessageType.NoAdsAvailable, "The album is not at hand right now"),
        (MessageType.NoInternetConnection, "No internet connection"),
        (MessageType.NoEquipped, "All horses are busy right now"),
    ];

    public static readonly Template Template = new("Messages", one =>
    {
        // The canvas fills the screen, so its group lets the pointer through to whatever lies
        // beneath.
        one.Full().With(new Canvas { Order = ScreenOrder.Messages }, new Group { CatchesPointer = false });
        one.Add(new PopUpMessageService
        {
            PopUps = Words.ToDictionary(words => words.Type, words => Message(words.Type, words.Text)),
            PoolData = [.. Words.Select(words => new PopUpServicePoolData(words.Type, 2))],
        });
    });

    private static Template Message(MessageType type, string words) => new($"{type}", one =>
    {
        var text = Label(words, Lead.In(White));
        one.Holding(text).Pad(32, 14, 32, 18).On(static (brush, box) => brush.Tip(box));
        one.With(new Group(), new PopUpText { MessageType = type, MessageLabel = text.Get<Text>() });
    });
}
