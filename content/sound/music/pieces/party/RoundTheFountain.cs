/*
 * Builds a ring dance of 54 bars, six steps each, on two melodies: Tune over Ring and Wet over
 * Splash. Four bars of band alone set the pace, and the fuller everybody joins when a melody is
 * repeated. The whistle closes with bar 7 of Tune and a long C5.
 */
using static Content.Sounds.PartyBand;

namespace Content.Sounds;

/// <summary>Hand in hand, and whoever lets go gets wet.</summary>
public static class RoundTheFountain
{
    private const string Ring = "C | F | C | G | C | F | C G | C";
    /// <summary>
    /// Differs from Ring only in bars 1 and 5, with Am for C, and Wet spells that chord out there:
    /// A5, C6 and E6.
    /// </summary>
    private const string Splash = "Am | F | C | G | Am | F | C G | C";

    private const string Tune = """
        G5 E5 C5 C5 E5 G5 | A5 F5 A5 C6 - A5 | G5 E5 C5 E5 F5 G5 | D5 - G5 D5 - . |
        G5 E5 C5 C5 E5 G5 | A5 F5 A5 C6 B5 A5 | G5 C6 G5 D5 G5 B4 | C5 - E5 C5 - .
        """;
    private const string Wet = """
        A5 - C6 E6 - C6 | C6 A5 F5 A5 - C6 | G5 - E5 C5 E5 G5 | B5 G5 D5 G5 - . |
        A5 C6 E6 C6 A5 E5 | F5 A5 C6 A5 F5 A5 | G5 E5 C5 D5 G5 B5 | C6 - G5 C5 - .
        """;

    public static Song Write()
    {
        Part[] band = [Guitar.Plays("D - U D - U"), Bass.Plays("r - - a - -"), Drum.Plays("x - - x - -"), Shaker.Plays("x o o x o o")];
        Part[] everybody = [.. band, Ukulele.Plays(". . 123 . . 123"), Claps.Plays("- - - x - -")];

        return new Song(beats: 176, stepsPerBar: 6, swing: 0)
            .Bars("C | F | C | G", band)
            .Bars(Ring, [.. band, Led(Tune)])
            .Bars(Ring, [.. everybody, Followed(Tune), Bells.Plays(Tune, 0.6)])
            .Bars(Splash, [.. band, Clarinet.Plays(Wet)])
            .Bars(Splash, [.. everybody, Led(Wet), Bells.Plays(Wet, 0.6)])
            .Bars(Ring, [.. everybody, Followed(Tune), Clarinet.Plays(Tune, 0.5)])
            .Bars(Splash, [.. everybody, Followed(Wet), Whistle.Plays(Wet, 0.6)])
            .Bars("C G | C", Guitar.Plays("D - U D - U | D - - - - -"), Bass.Plays("r - - r - - | r - - - - -"), Drum.Plays("x - - x - - | x - - - - -"), Whistle.Plays("G5 C6 G5 D5 G5 B4 | C5 - - - - ."));
    }
}
