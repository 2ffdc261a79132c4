namespace Content.Helpers;

/// <summary>
/// What helpers say who stand about. They do so for hours, so there are several sentences of each kind, and none comes back before its turn. Each tells
/// why, and fits into two lines of a bubble. A picture stands for no word in them: nobody reads those aloud.
/// </summary>
internal static class HelperWords
{
    public static readonly string[] NoGuests =
    [
        "No guests just now. I wait for the next one!",
        "So quiet! I have counted the clouds twice.",
        "Was that a guest? No. Only a sparrow.",
        "Nobody here yet. I practise my smile.",
        "No guests! I could sweep the floor again.",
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
        "All full! I pump again when the water runs low.",
        "Full to the brim! My arms say thank you.",
        "Every trough is full. Now I can hear the birds!",
        "So much water! Even the sparrows have a bath.",
    ];

    public static readonly string[] RunDry =
    [
        "No water left! Would you work the pump?",
        "Who pumps some water? Then I can go on!",
        "Half the horse is clean. Would you pump more water?",
        "Soap everywhere, and no water! Who pumps?",
    ];

    /// <param name="other">What one calls the place at which guests wait for the player himself.</param>
    public static string[] TheyWantYou(string other) =>
    [
        $"At the other {other} they wait for you!",
        $"Guests at the other {other} want only you!",
        $"They ask for you at the other {other}!",
        $"I may not help at the other {other}. Only you!",
        $"Will you go to the other {other}? They wait!",
        $"You are famous at the other {other}! Will you go?",
    ];

    public static string[] AfterYou(string ware) =>
    [
        $"You bring the first {ware}. Then it is my turn!",
        $"Show me how you carry {ware}. I learn fast!",
        $"You begin with the {ware}. I hold your hat!",
    ];

    public static string[] ShelvesFull(string wares) =>
    [
        $"All full! More {wares} when there is room.",
        "Full to the last corner! Is that not pretty?",
        $"Enough {wares} for now. My arms enjoy the rest!",
        $"I wait until somebody wants more {wares}.",
    ];

    public static string[] NothingToFetch(string wares) =>
    [
        $"No {wares} to fetch yet. Soon!",
        $"I was too quick! I wait for more {wares}.",
        $"Empty hands! I run as soon as I see {wares}.",
    ];

    /// <param name="made">By the machine that he feeds.</param>
    /// <param name="place">Where it is lacking: there may be enough at the next one.</param>
    public static string[] HeldUp(string made, string place) =>
    [
        $"Who takes {made} to the {place}? Then I can go on!",
        $"All full here! The {place} still needs {made}.",
        $"Plenty of {made} here, and none at the {place}!",
    ];

    public static string[] EmptyHanded(string ware) =>
    [
        $"Who brings the {ware}? Then I can go on!",
        $"No {ware} left! Could you fetch some?",
        $"They look at me so hopefully, and I have no {ware}!",
    ];
}
