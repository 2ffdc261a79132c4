/*
 * Builds a reel of 46 bars, eight steps each. Tune and Through are each played first by Followed
 * over band, then repeated by Led with bells over everybody, so the repeat is fuller than the
 * first time. The last Line names its melody players outright, and a two-bar close ends the dance
 * on D.
 */
using static Content.Sounds.PartyBand;

namespace Content.Sounds;

/// <summary>Two lines, eight couples, and no way to stand still.</summary>
public static class LanternReel
{
    private const string Line = "D | D | G | A | D | D | G A | D";
    private const string Arch = "Bm | A | G | D | Bm | A | G A | D";

    private const string Tune = """
        D5 F#5 A5 F#5 D6 - A5 - | F#5 A5 F#5 D5 F#5 - - - | G5 B5 G5 D5 G5 - B5 - | A5 E5 C#5 E5 A5 - - - |
        D5 F#5 A5 F#5 D6 - A5 - | F#5 A5 D6 A5 F#5 - D5 - | G5 - B5 - A5 - C#6 - | D6 - - - D5 - . .
        """;
    private const string Through = """
        B5 - F#5 - D5 - F#5 B5 | C#6 - A5 - E5 - A5 - | B5 - G5 - D5 - G5 B5 | A5 - F#5 - D5 - - - |
        B5 - F#5 - D5 - F#5 B5 | C#6 - A5 - E5 - A5 C#6 | D6 B5 G5 B5 C#6 A5 E5 A5 | D6 - - - D5 - . .
        """;

    public static Song Write()
    {
        Part[] band = [Guitar.Plays("D - D U D - D U"), Bass.Plays("r - - - a - - -"), Drum.Plays("x - - - x - - -"), Shaker.Plays("x o o o x o o o")];
        // Contains the whole of band, so a player added there joins both line-ups. The close uses
        // neither and must be edited on its own.
        Part[] everybody = [.. band, Ukulele.Plays(". . 123 . . . 123 ."), Claps.Plays("- - x - - - x -")];

        return new Song(beats: 138, stepsPerBar: 8, swing: 0.06)
            .Bars("D | G | D | A", band)
            .Bars(Line, [.. band, Followed(Tune)])
            .Bars(Line, [.. everybody, Led(Tune), Bells.Plays(Tune, 0.6)])
            .Bars(Arch, [.. band, Followed(Through)])
            .Bars(Arch, [.. everybody, Led(Through), Bells.Plays(Through, 0.6)])
            .Bars(Line, [.. everybody, Clarinet.Plays(Tune), Whistle.Plays(Tune, 0.6)])
            .Bars("G A | D", Guitar.Plays("D - D U D - D U | D - - - - - - -"), Bass.Plays("r - - - r - - - | r - - - - - - -"), Drum.Plays("x - - - x - - - | x - - - - - - -"), Fiddle.Plays("G5 B5 G5 B5 A5 C#6 A5 C#6 | D6 - - - - - - ."));
    }
}
