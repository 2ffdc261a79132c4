/*
 * Writes out one piece of the forest repertoire as a Song. The constants hold chords and melodies
 * in text, and Write turns them into parts through the musicians of ForestBand, then lines up six
 * sections with Bars. Bars of melody hold eight marks, as stepsPerBar says, and each melody has as
 * many bars as the chords it is played over, so both have to be changed together.
 */
using static Content.Sounds.ForestBand;

namespace Content.Sounds;

/// <summary>Mysterious and calm: a low flute among tall trees.</summary>
public static class DeepForest
{
    private const string Path = "Em7 | Em7 | Cmaj7 | Cmaj7 | Am7 | Em | Bm7 | Bm7";
    private const string Clearing = "Cmaj7 | D | Em | A | Cmaj7 | D | Bm7 | Bm7";

    private const string Tune = """
        B4 - - - E5 - F#5 - | G5 - - - - - F#5 - | E5 - - - - - B4 - | - - - - . . . . |
        C5 - - - B4 - A4 - | B4 - - - - - G4 - | A4 - - - F#4 - - - | - - - - . . . .
        """;
    private const string High = """
        G5 - - - E5 - G5 - | A5 - - - F#5 - A5 - | B5 - - - - - G5 - | E5 - - - C#5 - E5 - |
        G5 - - - - - E5 - | D5 - - - F#5 - A5 - | F#5 - - - - - - - | - - - - . . . .
        """;
    /// <summary>
    /// The cello has this line to itself. Band seats such single players first, so in that section
    /// the cello is not free for the tune, and the choice falls on flute, clarinet or guitar.
    /// </summary>
    private const string Under = """
        G4 - - - - - - - | E4 - - - - - G4 - | E4 - - - G4 - - - | C5 - - - G4 - - - |
        A4 - - - - - G4 - | E4 - - - - - - - | F#4 - - - - - A4 - | B4 - - - F#4 - - -
        """;
    private const string Glints = """
        - - - - - - B5 - | - - E6 - - - - - | - - - - - - G5 - | - - G5 - E6 - - - |
        - - - - - - E6 - | - - B5 - - - - - | - - - - - - D6 - | - - A5 - F#5 - - -
        """;

    public static Song Write()
    {
        // These parts are shared between sections: a change to drops is heard in four of the six,
        // one to heart in three.
        var chords = Pad.Plays("r1234 - - - - - - -");
        var drops = Kalimba.Plays("1 - 3 - 2 - 4 - | - 3 - 5 - 4 - -");
        var ripples = Kalimba.Plays("1 3 2 4 3 5 4 6 | 5 - 4 - 3 - 2 -");
        var roots = Bass.Plays("r - - - - - - -");
        var heart = Tom.Plays("x - - o - - - - | - - - - - - - -");

        // Band keeps the first and last sections in place and rotates the four between them each
        // round: in round 1 they come as 2, 3, 4, 1. Each must therefore make sense after any
        // other neighbour.
        return new Song(beats: 66, stepsPerBar: 8, swing: 0)
            .Bars("Em7 | Em7 | Cmaj7 | Bm7", chords, drops)
            .Bars(Path, chords, drops, Fluted(Tune), roots)
            .Bars("Am7 | Em | Am7 | Bm7", chords, ripples, Lights.Plays("- - E6 - - - B5 - | - - G5 - - - - - | - - C6 - - - E6 - | - - D6 - - - - -"), heart, roots)
            .Bars(Clearing, chords, drops, Fluted(High), heart, Bass.Plays("r - - - a - - -"), Shaker.Plays("- - o - - - o -"))
            .Bars(Path, chords, drops, Fluted(Tune), Cello.Plays(Under), Lights.Plays(Glints), heart, Bass.Plays("r - - - - - - -"))
            .Bars("Cmaj7 | Am7 | Em | Em", chords, Kalimba.Plays("1 - 3 - 2 - 4 - | 1 - 3 - 2 - 4 - | 1 - - 2 - - 3 - | 4 - - - - - - -"), Bass.Plays("r - - - - - - -"), Lights.Plays("- - - - G5 - - - | - - - - E5 - - - | - - - - B5 - - - | - - - - - - - -"));
    }
}
