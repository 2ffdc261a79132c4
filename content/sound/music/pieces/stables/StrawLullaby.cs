/*
 * Composes a lullaby in C with six steps to the bar, led by the celesta. Verse and Bridge are
 * sixteen bars each, and so are the three lines written over them. Write begins with celesta and
 * piano, moves the melody to the cello for the bridge, then to the clarinet, and ends on the
 * celesta again.
 */
using static Content.Sounds.StableBand;

namespace Content.Sounds;

/// <summary>For a foal that will not sleep.</summary>
public static class StrawLullaby
{
    private const string Verse = "C | C | F | C | C | Am | D7 | G7 | C | C | F | C | F | G7 | C | C";
    private const string Bridge = "Am | Em | F | C | Am | Em | F | G | Am | Em | F | C | F | C/G | G7 | G7";

    /// <summary>
    /// Bar seven has F#5, the third of D7, which pulls up to the G5 of bar eight. It needs the D7
    /// of Verse at that place.
    /// </summary>
    private const string Tune = """
        E5 - - - G5 - | E5 - - - C5 - | F5 - - - A5 - | G5 - - - - - | E5 - - - G5 - | C6 - - - A5 - | F#5 - - - A5 - | G5 - - - - - |
        E5 - - - G5 - | E5 - - - C5 - | F5 - - - A5 - | C6 - - - G5 - | A5 - - - F5 - | D5 - - - F5 - | C5 - - - - - | - - - - . .
        """;
    private const string Stars = """
        A5 - - - C6 - | B5 - - - G5 - | A5 - - - F5 - | G5 - - - E5 - | A5 - - - E5 - | G5 - - - B4 - | C5 - - - F5 - | D5 - - - - - |
        A5 - - - C6 - | B5 - - - E6 - | C6 - - - A5 - | G5 - - - - - | F5 - - - A5 - | E5 - - - G5 - | D5 - - - F5 - | B4 - - - . .
        """;
    /// <summary>
    /// Keeps to one long note in each bar, so it can lie under Tune without getting in the way of
    /// its movement.
    /// </summary>
    private const string Cradle = """
        C5 - - - - - | G4 - - - - - | A4 - - - - - | E5 - - - - - | C5 - - - - - | E5 - - - - - | C5 - - - - - | B4 - - - - - |
        C5 - - - - - | G4 - - - - - | A4 - - - - - | E5 - - - - - | C5 - - - - - | B4 - - - - - | E4 - - - - - | - - - - . .
        """;

    public static Song Write()
    {
        // Two bars long: the second bar goes up to 3 where the first stops at 2. The opening of
        // four bars and the verses of sixteen both hold it a whole number of times.
        var rocking = Left.Plays("r - 1 - 2 - | r - 2 - 3 -");
        var soft = Pad.Plays("123 - - - - -");
        var deep = Bass.Plays("r - - - - -");

        // The first verse wants the celesta in front of the players that Played already names.
        // Handing its Choice to Or reuses that list, so a change to Played reaches this song too.
        return new Song(beats: 84, stepsPerBar: 6, swing: 0)
            .Bars("C | G7 | C | G7", Box.Plays("E6 - C6 - G5 - | D6 - B5 - G5 - | E6 - C6 - G5 - | F5 - - - - -"), rocking)
            .Bars(Verse, rocking, Box.Plays(Tune, 1.6).Or(Played(Tune).Choice))
            .Bars(Bridge, Left.Plays("r 1 2 3 2 1"), soft, deep, Bowed(Stars), Heart.Plays("x - - - - -"))
            .Bars(Verse, rocking, soft, deep, Blown(Tune), Flute.Plays(Cradle, 0.9), Broom.Plays("- - o - o -"))
            .Bars("F | G7 | C | C", Left.Plays("r - 1 - 2 - | r - 2 - 3 - | r - 1 - 2 - | 3 - - - - -"), soft, Box.Plays("A5 - F5 - C6 - | B5 - G5 - D6 - | C6 - - - - - | - - - - - -"));
    }
}
