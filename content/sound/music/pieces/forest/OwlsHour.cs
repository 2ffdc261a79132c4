/*
 * Builds a night piece of 48 bars, six steps each. Verse and Tune are both 16 bars long, Calls and
 * Answer both 8, and each pair has to stay equal for the melody to end with its chords. The Pad
 * chords stay out of the opening and the first verse and enter with Calls.
 */
using static Content.Sounds.ForestBand;

namespace Content.Sounds;

/// <summary>Late, and not at all afraid.</summary>
public static class OwlsHour
{
    private const string Verse = "Am | Em | F | C | F | C | G | Em | Am | Em | F | C | F | G | Am | Am";
    private const string Calls = "F | G | C | Am | F | G | Em | Em";

    private const string Tune = """
        E5 - - - C5 - | B4 - - - G4 - | A4 - - - C5 - | G4 - - - - - | A4 - C5 - F5 - | E5 - - - C5 - | D5 - - - B4 - | E5 - - - - - |
        E5 - - - C5 - | B4 - - - G4 - | A4 - - - C5 - | E5 - - - G5 - | F5 - - - C5 - | D5 - - - B4 - | A4 - - - - - | - - - - . .
        """;
    private const string Answer = """
        C5 - - - F5 - | D5 - - - G5 - | E5 - - - C5 - | A4 - - - - - | A4 - C5 - F5 - | G5 - - - D5 - | E5 - - - B4 - | E5 - - - . .
        """;

    public static Song Write()
    {
        var chords = Pad.Plays("r123 - - - - -");
        var roots = Bass.Plays("r - - - - -");
        var branches = Kalimba.Plays("1 - 2 - 3 - | 4 - 3 - 2 -");

        // The first verse spells out its own choice of players, with only the cello given 1.2,
        // while the second hands the same Tune to Fluted. A change to Tune reaches both.
        return new Song(beats: 72, stepsPerBar: 6, swing: 0)
            .Bars("Am | Em | F | C", branches, Lights.Plays("- - - - E6 - | - - - - B5 - | - - - - A5 - | - - - - G5 -"))
            .Bars(Verse, branches, roots, Clarinet.Plays(Tune).Or(Flute.Plays(Tune), Cello.Plays(Tune, 1.2), Guitar.Plays(Tune)))
            .Bars(Calls, chords, Kalimba.Plays("1 2 3 4 3 2"), roots, Deep(Answer), Tom.Plays("x - - - - - | - - - - o -"))
            .Bars(Verse, chords, branches, roots, Fluted(Tune), Lights.Plays("- - - - - - | - - - - 3 - | - - - - - - | - - - - 2 -"))
            .Bars("F | G | Am | Am", chords, Kalimba.Plays("1 - 2 - 3 - | 4 - 3 - 2 - | 1 - 2 - 3 - | 4 - - - - -"), roots);
    }
}
