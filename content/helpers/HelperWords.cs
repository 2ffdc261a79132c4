using Content.Interface;

namespace Content.Helpers;

/// <summary>
/// What helpers say who stand about. They do so for hours, so there are several sentences of each kind, and none comes back before its turn. Each tells
/// why, and fits into two lines of a bubble.
/// </summary>
internal static class HelperWords
{
    public static readonly string[] NoGuests =
    [
        "No guests just now. I wait for the next one!",
        "So quiet! I have counted the coins twice.",
        "Was that a guest? No. Only a sparrow.",
        "Nobody here yet. I practise my smile.",
        "No guests! I could polish the bell again.",
    ];

    public static readonly string[] NothingBroken =
    [
        "Nothing is broken. I wait, and that is how I like it!",
        "Every screw is tight. I have checked. Twice!",
        "Nothing rattles, nothing drips. What a day!",
        "All in order! My wrench has a day off.",
    ];

    public static readonly string[] AllWet =
    [
        $"All full! I pump again when {Icon.Water.Inline} runs low.",
        "Full to the brim! My arms say thank you.",
        "Every trough is full. Now I can hear the birds!",
        $"So much {Icon.Water.Inline}! The horses may drink first.",
    ];

    public static readonly string[] RunDry =
    [
        $"No {Icon.Water.Inline} left! Would you work the pump?",
        $"Who pumps some {Icon.Water.Inline}? Then I can go on!",
        $"Half the horse is clean. Would you pump more {Icon.Water.Inline}?",
        $"Soap everywhere, and no {Icon.Water.Inline}! Who pumps?",
    ];

    /// <param name="other">The sign of the place at which guests wait for the player himself.</param>
    public static string[] TheyWantYou(char other) =>
    [
        $"At the other {other} they wait for you, not for me!",
        $"Guests at the other {other} want only you. They pay best!",
        $"I waved to the other {other}. They asked where you are!",
        $"Somebody at the other {other} looks out for your hat.",
        $"They will not have me at the other {other}. Only you!",
        $"I leave the other {other} to you. I watch and learn!",
        $"You are famous at the other {other}! Will you go?",
    ];

    public static string[] AfterYou(char ware) =>
    [
        $"The first {ware} are for you. Then it is my turn!",
        $"Show me how you carry {ware}. I learn fast!",
        $"You begin with the {ware}. I hold my hat!",
    ];

    public static string[] ShelvesFull(string wares) =>
    [
        $"All full! I bring more {wares} as soon as there is room.",
        $"Not a gap on the shelves! Are they not pretty?",
        $"Enough {wares} for now. My arms enjoy the rest!",
        $"I only wait for the first gap between the {wares}.",
    ];

    public static string[] NothingToFetch(string wares) =>
    [
        $"No {wares} to fetch yet. I wait for more!",
        $"I was too quick! The next {wares} take a moment.",
        $"Empty hands! As soon as there are {wares}, I run.",
    ];

    public static string[] HeldUp(char made) =>
    [
        $"Who takes the {made} to the guests? Then I can go on!",
        $"All full here! The guests still wait for {made}.",
        $"So many {made} here, and none with the guests!",
    ];

    public static string[] EmptyHanded(char ware) =>
    [
        $"Who brings the {ware}? Then I can go on!",
        $"No {ware} left! Could you fetch some?",
        $"They look at me so hopefully, and I have no {ware}!",
    ];
}
