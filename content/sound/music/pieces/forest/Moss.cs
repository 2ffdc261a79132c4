/*
 * Builds a slow piece of 30 bars at eight steps to the bar, from three patterns made up front and
 * melodies written out for the eight-bar sections. Tune fits the chords of Verse and is heard
 * twice, first through Deep and then through Plucked; Water goes with Brook. Write keeps no state
 * and builds a new Song on each call.
 */
using static Content.Sounds.ForestBand;

namespace Content.Sounds;

/// <summary>Soft ground, old stones, and a cello that has all the time in the world.</summary>
public static class Moss
{
    private const string Verse = "Am7 | Fmaj7 | C | G | Am7 | Fmaj7 | Em | Am";
    private const string Brook = "F | G | Am | Am | F | G | Em | Em";

    private const string Tune = """
        E5 - - - A5 - B5 - | C6 - - - A5 - - - | G5 - - - E5 - G5 - | D5 - - - - - . . |
        E5 - - - A5 - B5 - | C6 - - - E5 - - - | B5 - - - G5 - E5 - | A5 - - - - - . .
        """;
    private const string Water = """
        A4 - C5 - F5 - - - | G5 - - - D5 - B4 - | C5 - - - E5 - - - | A4 - - - - - . . |
        A4 - C5 - F5 - - - | G5 - - - B5 - - - | G5 - - - E5 - B4 - | E5 - - - - - . .
        """;
    public static Song Write()
    {
        var chords = Pad.Plays("r123 - - - - - - -");
        var roots = Bass.Plays("r - - - - - - -");
        var drops = Kalimba.Plays("1 - 3 - 2 - 4 - | 1 - 3 2 - 4 3 -");

        // The closing Kalimba bars hold 4, 4, 3 and 1 notes, so the music thins out while beats
        // stays at 62.
        return new Song(beats: 62, stepsPerBar: 8, swing: 0)
            .Bars("Am7 | Fmaj7", chords, drops)
            .Bars(Verse, chords, drops, Deep(Tune), roots)
            .Bars(Brook, chords, Kalimba.Plays("1 3 2 4 3 5 4 6 | 5 4 3 2 3 1 2 -"), Fluted(Water), roots, Tom.Plays("x - - - - - o - | - - - - - - - -"))
            .Bars(Verse, chords, drops, Plucked(Tune), roots, Lights.Plays("- - - - - - 3 - | - - 2 - - - - - | - - - - - - 1 - | - - - 3 - - - -"))
            .Bars("F | Em | Am | Am", chords, Kalimba.Plays("1 - 3 - 2 - 4 - | 1 - 3 - 2 - 4 - | 1 - - 2 - - 3 - | 4 - - - - - - -"), roots);
    }
}
