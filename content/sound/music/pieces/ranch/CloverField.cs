/*
 * Builds an unhurried piece of 88 bars, six steps each. Verse and Bridge, both 16 bars, alternate
 * between a four-bar opening and close, with Tune over the verses and Clouds over the bridges. The
 * guitar figure in rocking runs through all five of those sections while other players gather
 * round it.
 */
using static Content.Sounds.RanchBand;

namespace Content.Sounds;

/// <summary>White clover up to the knees, and all afternoon to lie in it.</summary>
public static class CloverField
{
    private const string Verse = "C | C | F | F | C | Am | G | G | C | C | F | F | C | G | C | C";
    private const string Bridge = "Am | Am | Em | Em | F | F | C | G | Am | Am | Em | Em | F | G | C | C";

    private const string Tune = """
        G5 - E5 C5 - E5 | G5 - - - - E5 | A5 - F5 C5 - F5 | A5 - - - - G5 | G5 - E5 C5 - D5 | E5 - - C5 - A4 | D5 - - G4 - B4 | D5 - - - - . |
        G5 - E5 C5 - E5 | G5 - - - - A5 | C6 - A5 F5 - A5 | C6 - - - - A5 | G5 - E5 C5 - E5 | D5 - - B4 - D5 | C5 - - - - - | - - - . . .
        """;
    private const string Clouds = """
        C6 - - A5 - E5 | A5 - - - - - | B5 - - G5 - E5 | G5 - - - - - | A5 - - F5 - C5 | F5 - - A5 - - | G5 - - E5 - C5 | D5 - - - - - |
        E5 - - A5 - C6 | E6 - - C6 - A5 | B5 - - G5 - E5 | B5 - - - - - | C6 - A5 F5 - A5 | B5 - G5 D5 - G5 | C6 - - G5 - E5 | C5 - - . . .
        """;
    /// <summary>
    /// A slow second voice with one note in each bar but the last, taken from that bar's chord in
    /// Verse: E5 over C, F5 over F, B4 over G. It does not fit Bridge, whose third bar is Em where
    /// this has F5.
    /// </summary>
    private const string Under = """
        E5 - - - - - | C5 - - - - - | F5 - - - - - | C5 - - - - - | E5 - - - - - | C5 - - - - - | B4 - - - - - | G4 - - - - . |
        E5 - - - - - | C5 - - - - - | A5 - - - - - | F5 - - - - - | E5 - - - - - | B4 - - - - - | E5 - - - - - | - - - . . .
        """;

    public static Song Write()
    {
        var rocking = Guitar.Plays("r 2 3 4 3 2");
        var swaying = Ukulele.Plays("123 - - 123 - 123");
        var deep = Bass.Plays("r - - - - - | a - - - - -");
        var grass = Shaker.Plays("x - o x - o");

        // Kick is held back until the second verse, once a bar there and twice a bar from then on;
        // the close drops it.
        return new Song(beats: 132, stepsPerBar: 6, swing: 0)
            .Bars("C | F | C | G", Guitar.Plays("r 2 3 4 3 2", 1.2))
            .Bars(Verse, rocking, deep, Whistled(Tune))
            .Bars(Bridge, rocking, deep, grass, Picked(Clouds), swaying)
            .Bars(Verse, rocking, deep, grass, swaying, Blown(Tune), Friend.Plays(Under, 0.9), Kick.Plays("x - - - - -"))
            .Bars(Bridge, rocking, Other.Plays("D - - D - U"), deep, grass, Bowed(Clouds), Kick.Plays("x - - x - -"))
            .Bars(Verse, rocking, deep, grass, swaying, Whistled(Tune), Clarinet.Plays(Under, 0.6), Kick.Plays("x - - x - -"))
            .Bars("F | G | C | C", Guitar.Plays("r 2 3 4 3 2 | r 2 3 4 3 2 | D - - - - - | - - - - - -"), Bass.Plays("r - - - - -"), Solo.Plays("A4 - - C5 - F4 | B4 - - D5 - G4 | C5 - - - - - | - - - - - -", 0.8));
    }
}
