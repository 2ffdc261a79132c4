/*
 * Composes a bright song of 48 bars: an opening and a close of four, and five sections of eight
 * between them. Write makes the patterns that return, then stacks them under a tune that is mostly
 * whistled. One verse gives the whistle a rest and lets the solo guitar walk through it. In the
 * last verse the two guitars share the work, one strumming and the other picking.
 */
using static Content.Sounds.RanchBand;

namespace Content.Sounds;

/// <summary>Sunny: someone whistles over a guitar on the way to work.</summary>
public static class RanchMorning
{
    private const string Verse = "G | C | G | D | Em | C | G D | G";
    /// <summary>
    /// G/B is a G chord over B, so the bass notes named in bars five to seven climb by step: A, B,
    /// C.
    /// </summary>
    private const string Bridge = "Em | Bm | C | G | Am | G/B | C | D7";

    /// <summary>
    /// Bar four ends on D5, a pickup that leads into the G5 of the next row.
    /// </summary>
    private const string Tune = """
        D5 - G5 - A5 - B5 - | C6 - - B5 A5 - G5 - | B5 - - - G5 - - - | A5 - - - - . D5 - |
        G5 - G5 A5 B5 - D6 - | E6 - - D6 C6 - A5 - | B5 - G5 - A5 - F#5 - | G5 - - - - - . .
        """;
    private const string TuneAgain = """
        D5 E5 G5 - A5 - B5 - | C6 - - B5 A5 - C6 - | B5 - - D6 - - B5 - | A5 - - - - - D5 - |
        G5 - G5 A5 B5 - D6 - | E6 - - G6 E6 - C6 - | B5 - G5 - A5 - F#5 - | G5 - - - - - . .
        """;
    /// <summary>
    /// Made for TuneAgain and not for Tune. It waits for one bar, then moves on nearly the same
    /// steps below it: in bar three G5, B5, G5 go with B5, D6, B5, while Tune has only two notes
    /// there.
    /// </summary>
    private const string Second = """
        . . . . . . . . | E5 - - G5 F#5 - E5 - | G5 - - B5 - - G5 - | F#5 - - - - - . . |
        E5 - E5 F#5 G5 - B5 - | C6 - - E6 C6 - A5 - | G5 - D5 - F#5 - D5 - | D5 - - - - - . .
        """;
    private const string Middle = """
        G5 - - F#5 E5 - G5 - | F#5 - - - D5 - - . | E5 - - F#5 G5 - E5 - | D5 - - - - - . . |
        C6 - - B5 A5 - E5 - | B5 - - A5 G5 - D5 - | E5 - G5 - C6 - E6 - | D6 - - - - - . .
        """;
    /// <summary>
    /// The last bar climbs through B4 to D5, the note on which TuneAgain begins in the verse that
    /// follows.
    /// </summary>
    private const string Walk = """
        G4 A4 B4 D5 B4 A4 G4 E4 | G4 - C5 B4 C5 - E5 - | D5 B4 G4 A4 B4 - D5 - | A4 - F#4 A4 D5 - - - |
        E5 - D5 B4 G4 A4 B4 - | C5 B4 A4 G4 E4 - G4 - | B4 A4 G4 - F#4 E4 D4 F#4 | G4 - - - B4 - D5 -
        """;

    public static Song Write()
    {
        var picking = Guitar.Plays("r 3 2 4 a 3 2 4");
        // Other plays these same strokes in the bridge, so the two guitars double each other
        // there. A new strum here needs the same change in that section.
        var strumming = Guitar.Plays("D - D U - U D U");
        var walking = Bass.Plays("r - - - a - - -");
        var offbeat = Ukulele.Plays(". . 123 . . . 123 .");
        // Sections pick from this by index: the first verse takes kick and shaker, the Walk verse
        // takes kick and snap. Keep the order, or the wrong drum drops out.
        Part[] beat = [Kick.Plays("x - - - x - - -"), Snap.Plays("- - x - - - x -"), Shaker.Plays("o o x o o o x o")];

        // The shaker line of the opening is silent for two bars and then plays the pattern of
        // beat[2], so the rhythm is already moving when the first verse begins.
        return new Song(beats: 100, stepsPerBar: 8, swing: 0.12)
            .Bars("G | C/G | G | D7", Guitar.Plays("r 3 2 4 a 3 2 4", 1.5), Shaker.Plays("- - - - - - - - | - - - - - - - - | o o x o o o x o | o o x o o o x o"))
            .Bars(Verse, picking, walking, Whistled(Tune), beat[0], beat[2])
            .Bars(Verse, [picking, walking, offbeat, Whistled(TuneAgain), Friend.Plays(Second), .. beat])
            .Bars(Bridge, [strumming, Other.Plays("D - D U - U D U"), walking, Whistled(Middle), .. beat])
            .Bars(Verse, picking, walking, offbeat, Solo.Plays(Walk), beat[0], beat[1])
            .Bars(Verse, [strumming, Other.Plays("r 3 2 4 a 3 2 4"), Bass.Plays("r - - r a - r -"), offbeat, Whistled(TuneAgain), Friend.Plays(Second), .. beat])
            .Bars("Em | C | G D7 | G", Guitar.Plays("r 3 2 4 a 3 2 4 | r 3 2 4 a 3 2 4 | r 3 2 4 a 3 2 4 | D - - - - - - -"), Bass.Plays("r - - - a - - - | r - - - a - - - | r - - - a - - - | r - - - - - - -"), Solo.Plays("G4 - B4 - E5 - - - | E5 - D5 - C5 - - - | B4 - G4 - A4 - F#4 - | G4 - - - - - - -", 0.8));
    }
}
