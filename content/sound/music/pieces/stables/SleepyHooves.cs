/*
 * Composes a slow waltz with six steps to the bar. A swaying left hand carries both verses, and
 * the guitar takes over for the dream between them. Verse is sixteen bars and Dream eight, so Tune
 * and High are not interchangeable.
 */
using static Content.Sounds.StableBand;

namespace Content.Sounds;

/// <summary>A slow waltz from one leg to the other.</summary>
public static class SleepyHooves
{
    /// <summary>
    /// A/C# is an A chord over C#, which lets the named bass notes step down from D through C# to B
    /// in the first three bars.
    /// </summary>
    private const string Verse = "D | A/C# | Bm | F#m | G | D | Em7 | A7 | D | A/C# | Bm | F#m | G | A7 | D | D";
    private const string Dream = "G | A | F#m | Bm | G | A | D | D";

    private const string Tune = """
        A5 - - - F#5 - | E5 - - - C#5 - | D5 - - - F#5 - | C#5 - - - - - | B4 - D5 - G5 - | F#5 - - - D5 - | E5 - - - G5 - | E5 - - - - - |
        A5 - - - F#5 - | E5 - - - A5 - | B5 - - - F#5 - | A5 - - - - - | B5 - G5 - D5 - | E5 - - - C#5 - | D5 - - - - - | - - - - . .
        """;
    private const string High = """
        B5 - - - D6 - | C#6 - - - A5 - | A5 - - - F#5 - | B5 - - - - - | G5 - B5 - D6 - | E6 - - - C#6 - | D6 - - - A5 - | F#5 - - - . .
        """;

    public static Song Write()
    {
        // The close begins with this figure and then thins it out to 1 and 2 in bar three and a
        // lone 3 in bar four, so the swaying slows without a change of tempo.
        var swaying = Left.Plays("r - 1 2 3 2");
        var soft = Pad.Plays("123 - - - - -");
        var deep = Bass.Plays("r - - - - -");

        // High builds its own list of players, since none of the helpers in StableBand puts the
        // flute first. The celesta and then the piano stand in for it, each with a volume of its
        // own.
        return new Song(beats: 80, stepsPerBar: 6, swing: 0)
            .Bars("D | G | D | A7", Left.Plays("r - 1 2 3 2", 1.4))
            .Bars(Verse, swaying, Played(Tune))
            .Bars(Dream, Guitar.Plays("r 2 3 4 3 2"), soft, deep, Flute.Plays(High, 1.3).Or(Box.Plays(High, 1.4), Right.Plays(High)), Heart.Plays("x - - - - -"))
            .Bars(Verse, swaying, soft, deep, Bowed(Tune), Broom.Plays("- - o - o -"), Box.Plays("- - - - 3 - | - - - - - - | - - - - 2 - | - - - - - -"))
            .Bars("G | A7 | D | D", Left.Plays("r - 1 2 3 2 | r - 1 2 3 2 | r - 1 - 2 - | 3 - - - - -"), soft, Right.Plays("B4 - D5 - G5 - | E5 - - - C#5 - | D5 - - - - - | - - - - - -", 0.8));
    }
}
