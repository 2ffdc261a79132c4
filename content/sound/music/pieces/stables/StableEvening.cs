/*
 * Composes a lullaby with six steps to the bar for piano, cello, celesta and flute. Write plays
 * the verse on piano alone, gives the bridge to the cello, and then returns to the verse with
 * chimes and flute around the same tune. The verse is sixteen bars and the bridge eight. The long
 * lines in different voices are tied to each other bar by bar, so they have to be changed
 * together.
 */
using static Content.Sounds.StableBand;

namespace Content.Sounds;

/// <summary>Tender and slow: a lullaby for the horses on an old piano.</summary>
public static class StableEvening
{
    /// <summary>
    /// Bar twelve turns G into G minor. Tune has Bb4 there and Chimes has Bb5; a plain G chord in
    /// that bar would clash with both.
    /// </summary>
    private const string Verse = "D | F#m | G | D | Bm | G | Em7 | A7 | D | F#m | G | Gm | D/A | A7 | D | D";
    private const string Bridge = "G | A | F#m | Bm | G | Em | A7sus4 | A7";

    private const string Tune = """
        F#5 - - - E5 D5 | C#5 - - - A4 - | B4 - D5 - G5 - | F#5 - - - - - | D5 - F#5 - B5 - | B5 - - - A5 G5 | G5 - - - F#5 E5 | E5 - - - - - |
        F#5 - - - E5 D5 | C#5 - - - A4 - | B4 - D5 - G5 - | Bb4 - D5 - G5 - | F#5 - - - A5 - | G5 - F#5 - E5 - | D5 - - - - - | - - - . . .
        """;
    /// <summary>
    /// Bar seven holds D5, the fourth of A7sus4, and bar eight lets it sink to C#5, the third of
    /// A7. The two bars need those two chords in that order.
    /// </summary>
    private const string Answer = """
        B4 - - - A4 B4 | C#5 - - - B4 A4 | A4 - - - F#4 - | D5 - - - C#5 B4 | B4 - - - A4 G4 | G4 - - - A4 B4 | D5 - - - - - | C#5 - - . . .
        """;
    /// <summary>
    /// Leaves the first step of each bar to the tune, up to the last bar, where D6 falls on the
    /// first step and closes the verse.
    /// </summary>
    private const string Chimes = """
        - - - - F#6 - | - - A5 - C#6 - | - - D6 - B5 - | - - A5 - - - | - - - - D6 - | - - B5 - D6 - | - - G5 - B5 - | - - C#6 - E6 - |
        - - - - F#6 - | - - A5 - C#6 - | - - B5 - D6 - | - - Bb5 - D6 - | - - D6 - A5 - | - - C#6 - A5 - | - - F#5 - A5 - | D6 - - - - -
        """;

    public static Song Write()
    {
        // Kept as an array so that the bridge and the last verse can spread the same two drums
        // into their lists.
        Part[] steps = [Heart.Plays("x - - - - -"), Broom.Plays("- - o - o -")];

        var rocking = Left.Plays("r - 1 - 2 - | r - 2 - 3 -");
        var rolling = Left.Plays("r 1 2 3 2 1");
        var soft = Pad.Plays("123 - - - - -");
        var deep = Bass.Plays("r - - - - -");

        // The flute speaks only in bars 4, 8, 15 and 16, where the tune holds a long note or has
        // ended. The bars of dots count out the wait: leaving one out would move each later answer
        // a bar too early.
        return new Song(beats: 76, stepsPerBar: 6, swing: 0)
            .Bars("D | G/D | D | A7", Left.Plays("r - 1 - 2 - | r - 2 - 3 -", 1.5))
            .Bars(Verse, rocking, Played(Tune))
            .Bars(Bridge, [rolling, soft, deep, Cello.Plays(Answer), .. steps])
            .Bars(Verse, [rolling, soft, deep, .. steps, Played(Tune, 0.9), Box.Plays(Chimes), Flute.Plays("""
                . . . . . . | . . . . . . | . . . . . . | A5 - - - F#5 - | . . . . . . | . . . . . . | . . . . . . | C#5 - E5 - G5 - |
                . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . . | A5 - - - F#5 - | D5 - - . . .
                """)])
            .Bars("G | Gm | D | D", Left.Plays("r - 1 - 2 - | r - 2 - 3 - | r - 1 - 2 - | 3 - - - - -"), soft, Right.Plays("B4 - D5 - G5 - | Bb4 - D5 - G5 - | F#5 - - - - - | - - - - - -", 0.8));
    }
}
