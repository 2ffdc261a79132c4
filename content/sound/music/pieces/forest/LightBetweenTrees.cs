/*
 * Builds a calm piece of 56 bars, six steps each. Write first makes the patterns that several
 * sections share, then chains the sections with Bars, from a sparse opening to a four-bar close.
 * The constants belong in pairs of 16 bars, Verse with Tune and Shade with Dusk, and each pair
 * must keep the same number of bars for melody and chords to line up.
 */
using static Content.Sounds.ForestBand;

namespace Content.Sounds;

/// <summary>A clearing in which dust dances.</summary>
public static class LightBetweenTrees
{
    private const string Verse = "G | D/F# | Em | C | G | D | C | D | G | D/F# | Em | C | G | D | G | G";
    private const string Shade = "Em | Bm | C | G | Am | Em | C | D | Em | Bm | C | G | Am | C | D | D";

    /// <summary>
    /// A bar needs six cells, dashes and dots included, so a new note replaces a cell and is not
    /// squeezed in.
    /// </summary>
    private const string Tune = """
        D5 - - G5 - A5 | A5 - - F#5 - D5 | G5 - - E5 - B4 | E5 - - - - - | D5 - - G5 - A5 | A5 - - D6 - A5 | G5 - - E5 - G5 | F#5 - - - - - |
        D5 - - G5 - A5 | A5 - - F#5 - D5 | G5 - - E5 - G5 | C6 - - - - B5 | B5 - - G5 - D5 | F#5 - - A5 - F#5 | G5 - - - - - | - - - . . .
        """;
    private const string Dusk = """
        B5 - - - - G5 | F#5 - - - - D5 | E5 - - G5 - C6 | B5 - - - - - | A5 - - - - E5 | G5 - - - - B4 | C5 - - E5 - G5 | A5 - - - - - |
        B5 - - - - G5 | F#5 - - - - B5 | C6 - - G5 - E5 | D5 - - - - - | E5 - - A5 - C6 | G5 - - E5 - C5 | D5 - - F#5 - A5 | D5 - - . . .
        """;

    public static Song Write()
    {
        var chords = Pad.Plays("r123 - - - - -");
        var roots = Bass.Plays("r - - - - -");
        var rays = Kalimba.Plays("1 - 3 2 - 4 | 3 - 5 4 - 3");

        // The opening Lights notes are tones of their bar's chord: D6 over G, A5 over D/F#, G5
        // over C, F#5 over D.
        return new Song(beats: 86, stepsPerBar: 6, swing: 0)
            .Bars("G | D/F# | C | D", rays, Lights.Plays("- - - D6 - - | - - - A5 - - | - - - G5 - - | - - - F#5 - -"))
            .Bars(Verse, rays, Fluted(Tune), roots)
            .Bars(Shade, chords, rays, Deep(Dusk), roots, Tom.Plays("x - - - - - | - - - o - -"))
            .Bars(Verse, chords, rays, Plucked(Tune), roots, Shaker.Plays("- - o - - o"), Lights.Plays("- - - - - 3 | - - - - - - | - - - 2 - - | - - - - - -"))
            .Bars("C | D | G | G", chords, Kalimba.Plays("1 - 3 2 - 4 | 3 - 5 4 - 3 | 1 - 2 - 3 - | 4 - - - - -"), roots);
    }
}
