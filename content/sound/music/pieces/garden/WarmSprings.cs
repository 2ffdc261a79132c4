/*
 * Builds a gentle piece of 40 bars, eight steps each, over a harp figure of eight notes a bar. The
 * harp opens alone at 1.3, then carries on as ripples without that number once bass and melody are
 * there. Tune belongs to Verse and Rising to Steam, and each is heard twice in different voicings.
 */
using static Content.Sounds.GardenBand;

namespace Content.Sounds;

/// <summary>Steam, sun, and nothing to do until the clay is dry.</summary>
public static class WarmSprings
{
    /// <summary>
    /// Bar 7 changes chord halfway: G5 and E5 in Tune fall on Em7, C#5 and E5 on A.
    /// </summary>
    private const string Verse = "D | Bm | G | A | D | Bm | Em7 A | D";
    /// <summary>
    /// Ends on A7, which leads back to the D that opens Verse.
    /// </summary>
    private const string Steam = "G | D/F# | Em | D | G | D/F# | Em7 | A7";

    private const string Tune = """
        F#5 - - - A5 - F#5 - | D5 - - - - - B4 - | D5 - - - G5 - B5 - | A5 - - - E5 - . . |
        F#5 - - - A5 - D6 - | B5 - - - F#5 - - - | G5 - E5 - C#5 - E5 - | D5 - - - - - . .
        """;
    private const string Rising = """
        B5 - - A5 G5 - - - | A5 - - F#5 D5 - - - | G5 - - E5 B4 - E5 - | F#5 - - - - - . . |
        B5 - - A5 G5 - B5 - | D6 - - A5 F#5 - - - | G5 - B5 - D6 - B5 - | C#6 - - - A5 - . .
        """;

    public static Song Write()
    {
        var ripples = Harp.Plays("1 2 3 4 5 4 3 2");
        var deep = Bass.Plays("r - - - - - a -");
        Part[] beat = [Broom.Plays("- - o - - - o -"), Triangle.Plays("- - - - x - - -")];

        return new Song(beats: 84, stepsPerBar: 8, swing: 0.06)
            .Bars("D | G | D | A", Harp.Plays("1 2 3 4 5 4 3 2", 1.3))
            .Bars(Verse, ripples, deep, Fluted(Tune))
            .Bars(Steam, [ripples, deep, Blown(Rising), .. beat])
            .Bars(Verse, [ripples, deep, Tapped(Tune), Bells.Plays("- - - - - - 3 - | - - - - - - 2 - | - - - - - - 3 - | - - - - - - 1 -"), .. beat])
            .Bars(Steam, [ripples, deep, Fluted(Rising), Marimba.Plays("1 - 2 - 3 - 2 -", 0.5), .. beat])
            .Bars("G | A | D | D", Harp.Plays("1 2 3 4 5 4 3 2 | 1 2 3 4 5 4 3 2 | 1 2 3 4 5 6 - - | - - - - - - - -"), deep);
    }
}
