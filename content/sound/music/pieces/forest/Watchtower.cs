/*
 * Builds a climbing piece of 40 bars, eight steps each, that gathers players over its first
 * sections. Tune is written for Verse and comes three times, through Plucked, Fluted and Deep;
 * Above is written for View and comes once. The drum pattern in heart runs from the opening up to
 * View, pauses there and returns for the last verse.
 */
using static Content.Sounds.ForestBand;

namespace Content.Sounds;

/// <summary>One step after the other up the ladder, and then the view.</summary>
public static class Watchtower
{
    private const string Verse = "Em | D | C | Bm | Em | D | C | Em";
    private const string View = "G | D | Am | Em | G | D | C | Bm";

    private const string Tune = """
        E5 - - B4 E5 - G5 - | F#5 - - - D5 - A4 - | E5 - - C5 G4 - C5 - | D5 - - - B4 - . . |
        E5 - - B4 E5 - G5 - | A5 - - F#5 D5 - F#5 - | G5 - - E5 C5 - E5 - | B4 - - - E5 - . .
        """;
    private const string Above = """
        B5 - - - G5 - D5 - | A5 - - - F#5 - - - | C6 - - B5 A5 - E5 - | G5 - - - - - . . |
        B5 - - - G5 - B5 - | D6 - - A5 F#5 - - - | E5 - G5 - C6 - G5 - | F#5 - - - D5 - . .
        """;

    public static Song Write()
    {
        var chords = Pad.Plays("r123 - - - - - - -");
        var rungs = Kalimba.Plays("1 - 2 - 3 - 2 - | 1 - 2 - 4 - 2 -");
        // Strikes three times a bar, on steps 1, 5 and 7; the close swaps it for a single r, so
        // the bass thins out with the Kalimba.
        var climbing = Bass.Plays("r - - - r - a -");
        var heart = Tom.Plays("x - - - o - - - | x - - - - - o -");

        return new Song(beats: 80, stepsPerBar: 8, swing: 0)
            .Bars("Em | D | C | Bm", rungs, heart)
            .Bars(Verse, rungs, climbing, heart, Plucked(Tune))
            .Bars(Verse, chords, rungs, climbing, heart, Fluted(Tune), Shaker.Plays("- - o - - - o -"))
            .Bars(View, chords, Kalimba.Plays("1 3 2 4 3 5 4 6"), climbing, Fluted(Above), Shaker.Plays("- - o - - - o -"))
            .Bars(Verse, chords, rungs, climbing, heart, Deep(Tune), Lights.Plays("- - - - - - B5 - | - - - - - - A5 - | - - - - - - G5 - | - - - - - - F#5 -"))
            .Bars("C | D | Em | Em", chords, Kalimba.Plays("1 - 2 - 3 - 2 - | 1 - 2 - 4 - 2 - | 1 - - 2 - - 3 - | 4 - - - - - - -"), Bass.Plays("r - - - - - - -"));
    }
}
