/*
 * Writes the lullaby for the stables: the piano alone, then the tune, a bridge where the cello
 * takes over, and the tune again with music box and flute around it. Six steps fill a bar of three
 * beats. Tune and Box cover the sixteen bars of Verse and Answer the eight of Bridge, while the
 * accompaniment repeats every bar or two. The A7 at the end leads back to the opening D.
 */
namespace Content.Sounds;

/// <summary>Tender and slow: a lullaby for the horses on an old piano.</summary>
public static class StableEvening
{
    private const string Verse = "D | F#m | G | D | Bm | G | Em7 | A7 | D | F#m | G | Gm | D/A | A7 | D | D";
    /// <summary>
    /// From A7sus4 to A7 only one tone moves: the pad's 123 goes from 55, 57, 62 to 55, 57, 61.
    /// </summary>
    private const string Bridge = "G | A | F#m | Bm | G | Em | A7sus4 | A7";

    /// <summary>
    /// Bar twelve repeats bar eleven with Bb4, 70, in place of B4, 71, to follow the chords from G
    /// to Gm; change the tune and Verse together there.
    /// </summary>
    private const string Tune = """
        F#5 - - - E5 D5 | C#5 - - - A4 - | B4 - D5 - G5 - | F#5 - - - - - | D5 - F#5 - B5 - | B5 - - - A5 G5 | G5 - - - F#5 E5 | E5 - - - - - |
        F#5 - - - E5 D5 | C#5 - - - A4 - | B4 - D5 - G5 - | Bb4 - D5 - G5 - | F#5 - - - A5 - | G5 - F#5 - E5 - | D5 - - - - - | - - - . . .
        """;
    private const string Answer = """
        B3 - - - A3 B3 | C#4 - - - B3 A3 | A3 - - - F#3 - | D4 - - - C#4 B3 | B3 - - - A3 G3 | G3 - - - A3 B3 | D4 - - - - - | C#4 - - . . .
        """;
    private const string Box = """
        - - - - F#6 - | - - A5 - C#6 - | - - D6 - B5 - | - - A5 - - - | - - - - D6 - | - - B5 - D6 - | - - G5 - B5 - | - - C#6 - E6 - |
        - - - - F#6 - | - - A5 - C#6 - | - - B5 - D6 - | - - Bb5 - D6 - | - - D6 - A5 - | - - C#6 - A5 - | - - F#5 - A5 - | D6 - - - - -
        """;

    public static Song Write()
    {
        Player right = new(0.17, 0.12, 0.5) { Strikes = Instruments.Piano, Release = 0.5 };
        Player left = new(0.06, -0.15, 0.4) { Strikes = Instruments.Piano, Hand = Hands.Close(54), Release = 0.5 };
        Player cello = new(0.1, -0.25, 0.6) { Sings = Instruments.Cello, Release = 0.25 };
        Player flute = new(0.054, 0.3, 0.8) { Sings = Instruments.Flute, Release = 0.2 };
        Player box = new(0.09, 0.45, 0.7) { Strikes = Instruments.Celesta, Release = 1.2 };
        Player pad = new(0.017, 0, 0.5) { Strikes = Instruments.Pad, Holds = true, Hand = Hands.Close(55), Release = 1.6 };
        Player bass = new(1, 0, 0.15) { Strikes = Instruments.Bass, Hand = Hands.Bass, Release = 0.3 };

        Player brush = new(0.5, 0.2, 0.4) { Strikes = Drums.Brush, Takes = 4 }, heart = new(0.3, 0, 0.1) { Strikes = Drums.Kick };
        Part[] steps = [heart.Plays("x - - - - -"), brush.Plays("- - o - o -")];

        // Two bars long, so that the upper notes differ from bar to bar. For D it plays 38, 54, 57
        // and then 38, 57, 62.
        var rocking = left.Plays("r - 1 - 2 - | r - 2 - 3 -");
        var rolling = left.Plays("r 1 2 3 2 1");
        // Has no r, which leaves the root to the bass or to the left hand.
        var soft = pad.Plays("123 - - - - -");
        var deep = bass.Plays("r - - - - -");

        // The opening repeats the pattern of rocking because volume belongs to a part, here 1.5.
        // In the second Verse the flute speaks only in bars 4, 8, 15 and 16, where Tune holds a
        // long note; the dots in between keep its count at 96 steps.
        return new Song("music-stables", beats: 76, stepsPerBar: 6, swing: 0, echo: 2.2)
            .Bars("D | G/D | D | A7", left.Plays("r - 1 - 2 - | r - 2 - 3 -", 1.5))
            .Bars(Verse, rocking, right.Plays(Tune))
            .Bars(Bridge, [rolling, soft, deep, cello.Plays(Answer), .. steps])
            .Bars(Verse, [rolling, soft, deep, .. steps, right.Plays(Tune, 0.9), box.Plays(Box), flute.Plays("""
                . . . . . . | . . . . . . | . . . . . . | A5 - - - F#5 - | . . . . . . | . . . . . . | . . . . . . | C#5 - E5 - G5 - |
                . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . . . . . | A5 - - - F#5 - | D5 - - . . .
                """)])
            .Bars("G | Gm | D | A7", rocking, soft, right.Plays("B4 - D5 - G5 - | Bb4 - D5 - G5 - | F#5 - - - - - | - - - . . .", 0.8));
    }
}
