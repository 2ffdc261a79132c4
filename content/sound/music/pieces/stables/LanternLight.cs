/*
 * Composes a quiet song of 30 bars in E minor. Write starts with the guitar alone, adds a tune,
 * and brings in pad and bass from the bridge on. The drums stay sparse: the bridge has only the
 * heartbeat and the last verse only the broom. At the end the pad goes on under a few piano notes.
 */
using static Content.Sounds.StableBand;

namespace Content.Sounds;

/// <summary>The last round through the boxes.</summary>
public static class LanternLight
{
    /// <summary>
    /// Bar two is Cmaj7 because Tune rests on B4 there, the major seventh of C.
    /// </summary>
    private const string Verse = "Em | Cmaj7 | G | D | Em | Cmaj7 | Am7 | Em";
    private const string Bridge = "C | D | G | Em | C | D | Em | Em";

    private const string Tune = """
        E5 - - - - - D5 B4 | B4 - - - G4 - - - | D5 - - - - - B4 G4 | A4 - - - - - . . |
        E5 - - - - - G5 E5 | E5 - - - C5 - - - | C5 - - - E5 - A4 - | B4 - - - - - . .
        """;
    private const string Glow = """
        G5 - - - E5 - G5 - | A5 - - - F#5 - D5 - | G5 - - - D5 - B4 - | E5 - - - - - . . |
        G5 - - - E5 - G5 - | A5 - - - D6 - A5 - | B5 - - - G5 - E5 - | E5 - - - - - . .
        """;

    public static Song Write()
    {
        var fingers = Guitar.Plays("r 2 3 4 3 2 a 2");
        var soft = Pad.Plays("123 - - - - - - -");
        // One stroke a bar, on the first step. The close leaves this part out, so guitar, pad and
        // piano end without a bass.
        var deep = Bass.Plays("r - - - - - - -");

        // The celesta pattern is four bars long and fits the eight bars of Verse twice. It has a
        // single note in bars one and three, both on step five, and nothing in between.
        return new Song(beats: 72, stepsPerBar: 8, swing: 0)
            .Bars("Em | Cmaj7", Guitar.Plays("r 2 3 4 3 2 a 2", 1.2))
            .Bars(Verse, fingers, Blown(Tune))
            .Bars(Bridge, fingers, soft, deep, Played(Glow), Heart.Plays("x - - - - - x -"))
            .Bars(Verse, fingers, soft, deep, Bowed(Tune), Box.Plays("- - - - 3 - - - | - - - - - - - - | - - - - 2 - - - | - - - - - - - -"), Broom.Plays("- - o - - - o -"))
            .Bars("C | D | Em | Em", Guitar.Plays("r 2 3 4 3 2 a 2 | r 2 3 4 3 2 a 2 | D - - - - - - - | - - - - - - - -"), soft, Right.Plays("E5 - - - G5 - - - | F#5 - - - D5 - - - | E5 - - - - - - - | - - - - - - - -", 0.7));
    }
}
