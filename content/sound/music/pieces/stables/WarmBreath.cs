/*
 * Composes a very slow song of 38 bars for piano and a few friends. Write goes through verse,
 * bridge and two more verses, with two bars of piano before and four bars of close after. Tune is
 * in all three verses, so the change comes from the players: piano, then clarinet over a guitar,
 * then piano again with a flute beneath.
 */
using static Content.Sounds.StableBand;

namespace Content.Sounds;

/// <summary>A nose in the palm of the hand.</summary>
public static class WarmBreath
{
    /// <summary>
    /// D/F# is a D chord over F#, so the named bass notes step down from G through F# to E in the
    /// first three bars. Tune starts bar two on F#5 as well.
    /// </summary>
    private const string Verse = "G | D/F# | Em | C | G | Am7 | D7 | G";
    private const string Bridge = "Em | Bm | C | G | Em | Bm | C | D";

    private const string Tune = """
        B4 - D5 - G5 - - - | F#5 - - - D5 - A4 - | G4 - B4 - E5 - - - | E5 - - D5 C5 - - - |
        B4 - D5 - G5 - B5 - | A5 - - - G5 - E5 - | F#5 - - E5 D5 - C5 - | B4 - - - - - . .
        """;
    private const string Nearer = """
        G5 - - - - - F#5 E5 | F#5 - - - D5 - - - | E5 - - - - - D5 C5 | D5 - - - B4 - - - |
        G5 - - - - - A5 B5 | B5 - - - F#5 - - - | G5 - E5 - C5 - E5 - | D5 - - - F#5 - . .
        """;
    /// <summary>
    /// Stays lower than most of Tune and moves at most once in a bar, always in the second half of
    /// it.
    /// </summary>
    private const string Under = """
        G4 - - - - - - - | A4 - - - - - - - | B4 - - - - - G4 - | G4 - - - - - - - | D5 - - - - - B4 - | C5 - - - - - A4 - | A4 - - - F#4 - - - | G4 - - - - - . .
        """;

    public static Song Write()
    {
        var rocking = Left.Plays("r - 1 2 3 - 2 1");
        var soft = Pad.Plays("123 - - - - - - -");
        // The a on step seven falls together with the a of the guitar in the clarinet verse.
        var deep = Bass.Plays("r - - - - - a -");

        // Played(Tune, 0.9) makes only the piano softer, to leave room for the flute. In the close
        // the left hand slows to 1, 2, 3 on every second step, and its 4 is the only piano stroke
        // in the last bar.
        return new Song(beats: 68, stepsPerBar: 8, swing: 0)
            .Bars("G | C", Left.Plays("r - 1 2 3 - 2 1", 1.4))
            .Bars(Verse, rocking, Played(Tune))
            .Bars(Bridge, rocking, soft, deep, Bowed(Nearer), Heart.Plays("x - - - - - - -"))
            .Bars(Verse, Guitar.Plays("r 2 3 4 3 2 a 2"), soft, deep, Blown(Tune), Box.Plays("- - - - - - 3 - | - - - - - - - - | - - - - - - 2 - | - - - - - - - -"), Broom.Plays("- - o - - - o -"))
            .Bars(Verse, rocking, soft, deep, Played(Tune, 0.9), Flute.Plays(Under, 0.9), Broom.Plays("- - o - - - o -"))
            .Bars("C | Em | G | G", Left.Plays("r - 1 2 3 - 2 1 | r - 1 2 3 - 2 1 | r - 1 - 2 - 3 - | 4 - - - - - - -"), soft, Right.Plays("E5 - - - G5 - - - | B4 - - - E5 - - - | D5 - - - - - - - | - - - - - - - -", 0.8));
    }
}
