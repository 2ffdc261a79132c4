/*
 * Builds a relaxed song with strong swing from chord lines, tunes and one-bar accompaniments.
 * Write prepares the accompaniments once and hands them to section after section: a guitar opening
 * of four bars, four sections of eight bars, and a close of four. Verse comes back three times,
 * and what changes is who has the tune, which of the two tunes it is, and how many play along.
 */
using static Content.Sounds.RanchBand;

namespace Content.Sounds;

/// <summary>Lazy: a harmonica on the warm steps, and nothing that has to be done before noon.</summary>
public static class OnTheSteps
{
    /// <summary>
    /// Tune and TuneAgain both fit these eight bars. In bar seven they keep to C for the first half
    /// and move to B4 and D5, notes of G7, for the second.
    /// </summary>
    private const string Verse = "C | F | C | G7 | C | F | C G7 | C";
    private const string Bridge = "Am | Em | F | C | Am | Em | D7 | G7";

    private const string Tune = """
        G4 - - A4 C5 - D5 - | C5 - - A4 F4 - A4 - | G4 - - A4 C5 - E5 - | D5 - - - - - . . |
        G4 - - A4 C5 - E5 - | F5 - - E5 C5 - A4 - | G4 - C5 - B4 - D5 - | C5 - - - - - . .
        """;
    private const string TuneAgain = """
        G4 - A4 C5 E5 - D5 C5 | A4 - C5 - F5 - - - | E5 - D5 C5 A4 - G4 - | B4 - - D5 - - . . |
        G4 - A4 C5 E5 - G5 - | A5 - - F5 C5 - A4 - | G4 - C5 E5 D5 - B4 - | C5 - - - - - . .
        """;
    /// <summary>
    /// Written for Bridge only: the F#5 in bar seven is the third of D7 and would rub against the F
    /// chord that Verse has in bar two.
    /// </summary>
    private const string Middle = """
        E5 - - - C5 - A4 - | G4 - - - B4 - - - | A4 - - C5 F5 - E5 - | E5 - - - C5 - . . |
        E5 - - - C5 - A4 - | B4 - - - E5 - - - | F#5 - - E5 D5 - C5 - | B4 - - - D5 - - -
        """;
    private const string Yawn = """
        E5 - - - - - G5 - | A5 - - - F5 - - - | G5 - - - E5 - - - | D5 - - - - - . . | E5 - - - - - G5 - | A5 - - - C6 - - - | G5 - - - F5 - - - | E5 - - - - - . .
        """;

    public static Song Write()
    {
        // A group such as 34 fills a single step, so this is eight steps and not ten. The spaces
        // do the counting.
        var thumb = Guitar.Plays("r - 34 2 a - 34 2");
        var strum = Guitar.Plays("D - - U D - D U");
        var stroll = Bass.Plays("r - - - a - - r");
        // The order matters, since the first verse takes the shaker alone as beat[2]. The later
        // sections spread the whole array, which is why their parts stand in brackets.
        Part[] beat = [Kick.Plays("x - - - x - - -"), Snap.Plays("- - x - - - x -"), Shaker.Plays("x - o o x - o o")];

        // The closing lines are written out for four bars because they stop moving: guitar, bass
        // and solo strike together on the first step of bar three, and bar four brings no new
        // note.
        return new Song(beats: 86, stepsPerBar: 8, swing: 0.3)
            .Bars("C | F | C | G7", Guitar.Plays("r - 34 2 a - 34 2", 1.3))
            .Bars(Verse, thumb, stroll, Blown(Tune), beat[2])
            .Bars(Verse, [thumb, stroll, Picked(TuneAgain), Friend.Plays(Yawn, 0.8), Ukulele.Plays(". . 123 . . . 123 ."), .. beat])
            .Bars(Bridge, [strum, stroll, Blown(Middle), Other.Plays("r 3 2 4 a 3 2 4"), .. beat])
            .Bars(Verse, [thumb, stroll, Whistled(TuneAgain), Clarinet.Plays(Yawn, 0.5), Ukulele.Plays(". . 123 . . . 123 ."), .. beat])
            .Bars("F | G7 | C | C", Guitar.Plays("r - 34 2 a - 34 2 | r - 34 2 a - 34 2 | D - - - - - - - | - - - - - - - -"), Bass.Plays("r - - - a - - - | r - - - a - - - | r - - - - - - - | - - - - - - - -"), Solo.Plays("A4 - - C5 F4 - A4 - | B4 - - D5 G4 - B4 - | C5 - - - - - - - | - - - - - - - -", 0.8));
    }
}
