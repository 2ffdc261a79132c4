/*
 * Builds a solemn little march of 48 bars, eight steps each. Verse and Corner alternate, beginning
 * and ending with Verse, and each has its own eight-bar melody: Tune for Verse, Round for Corner.
 * The voicing of the melody changes from section to section while march and pah carry on below,
 * until the last four bars spell out their own parts.
 */
using static Content.Sounds.GardenBand;

namespace Content.Sounds;

/// <summary>Very solemn, and a little late.</summary>
public static class SnailParade
{
    private const string Verse = "C | G7 | C | G7 | C | F | C G7 | C";
    private const string Corner = "Am | E7 | Am | E7 | F | C | D7 | G7";

    private const string Tune = """
        C5 . E5 . G5 - E5 . | F5 . D5 . B4 - G4 . | C5 . E5 . G5 - C6 . | B5 - . G5 - . . . |
        C5 . E5 . G5 - E5 . | A5 . F5 . C5 - A4 . | G4 . C5 E5 D5 . B4 . | C5 - . . C5 . . .
        """;
    private const string Round = """
        A4 - C5 - E5 - - C5 | B4 - - - G#4 - . . | A4 - C5 - E5 - A5 - | G#5 - - - E5 - . . |
        F5 . A5 . C6 . A5 . | E5 . G5 . C6 . G5 . | F#5 . A5 . D6 . A5 . | G5 - F5 - D5 - B4 -
        """;
    /// <summary>
    /// Silent but for bars 4 and 8, the ends of the two halves of Verse: D5 G5 B5 over G7, then G5
    /// and C6 over C.
    /// </summary>
    private const string Salute = """
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . D5 G5 B5 . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . G5 . C6 .
        """;

    public static Song Write()
    {
        var march = Bass.Plays("r . . . a . . .");
        var pah = Pizzicato.Plays(". . 123 . . . 123 .");
        Part[] beat = [Broom.Plays("x - - - x - o o"), Block.Plays("- - - - - - o x")];

        // In bar 3 of the close, bass, pizzicato and clarinet strike together on steps 1 and 5,
        // and the last bar adds no new notes.
        return new Song(beats: 102, stepsPerBar: 8, swing: 0.16)
            .Bars("C | G7 | C | G7", march, pah, Block.Plays("x - - - o - - -"))
            .Bars(Verse, [march, pah, Blown(Tune), Bells.Plays(Salute), .. beat])
            .Bars(Corner, march, pah, Tapped(Round), Triangle.Plays("x - - - - - - -"))
            .Bars(Verse, [march, pah, Fluted(Tune), Marimba.Plays("1 . 2 . 3 . 2 .", 0.5), Bells.Plays(Salute), .. beat])
            .Bars(Corner, [march, pah, Blown(Round), Harp.Plays("1 - 2 - 3 - 4 -", 0.6), .. beat])
            .Bars(Verse, [march, pah, Tapped(Tune), Clarinet.Plays(Tune, 0.5), Bells.Plays(Salute), .. beat])
            .Bars("F | G7 | C | C", Bass.Plays("r . . . a . . . | r . . . a . . . | r . . . r . . . | - - - - - - - -"), Pizzicato.Plays(". . 123 . . . 123 . | . . 123 . . . 123 . | 123 . . . 123 . . . | - - - - - - - -"), Clarinet.Plays("A5 . F5 . C5 - A4 . | B4 . D5 . F5 - D5 . | C5 . . . C5 . . . | . . . . . . . ."));
    }
}
