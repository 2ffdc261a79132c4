/*
 * Builds a playful piece of 56 bars, eight steps each, in which clarinet and marimba trade lead
 * and reply. Tune goes with Verse and TuneEnd with Close, since their last two bars follow
 * different chords; Sneaking goes with Hiding. The later verse gives Tune to the marimba and
 * Answer to the bells, so the roles move while the note strings stay the same.
 */
using static Content.Sounds.GardenBand;

namespace Content.Sounds;

/// <summary>Playful: clarinet and marimba chase each other round the beds.</summary>
public static class GardenGames
{
    private const string Verse = "C | C | F | C | D7 | G7 | C A7 | D7 G7";
    /// <summary>
    /// Matches Verse for six bars, then has D7 G7 and C in place of C A7 and D7 G7, so the section
    /// comes to rest on C.
    /// </summary>
    private const string Close = "C | C | F | C | D7 | G7 | D7 G7 | C";
    private const string Hiding = "Am | E7 | Am | D7 | F | C | D7 | G7";

    private const string Tune = """
        E5 . G5 . E5 F5 F#5 G5 | C6 - . G5 - . . . | A5 . F5 . A5 G5 F5 . | E5 - - . . . . . |
        F#5 . A5 . F#5 G5 G#5 A5 | B5 - . D5 - . . . | G5 . E5 . A5 . G5 . | F#5 . A5 . G5 . B4 .
        """;
    private const string TuneEnd = """
        E5 . G5 . E5 F5 F#5 G5 | C6 - . G5 - . . . | A5 . F5 . A5 G5 F5 . | E5 - - . . . . . |
        F#5 . A5 . F#5 G5 G#5 A5 | B5 - . D5 - . . . | F#5 . A5 . G5 A5 B5 . | C6 . G5 . C5 . . .
        """;
    /// <summary>
    /// Sounds only where the tune pauses: in bar 2 the tune has dots from step 6, and the reply is
    /// E5 G5 C6 on steps 6 to 8. Bars 7 and 8 are empty, which lets one Answer serve both Verse and
    /// Close.
    /// </summary>
    private const string Answer = """
        . . . . . . . . | . . . . . E5 G5 C6 | . . . . . . . . | . . . G5 E5 G5 C6 . |
        . . . . . . . . | . . . . . F5 G5 B5 | . . . . . . . . | . . . . . . . .
        """;
    private const string Sneaking = """
        A4 - - C5 B4 - A4 - | G#4 - - B4 - - E4 . | C5 - - B4 A4 - E4 - | F#4 - - - - - . . |
        A4 - - G4 F4 - C5 - | G4 - - E4 - - C5 . | F#4 - G4 - A4 - C5 - | B4 - - . D5 . G5 .
        """;

    public static Song Write()
    {
        var oom = Bass.Plays("r - - - a - - -");
        var pah = Pizzicato.Plays(". . 123 . . . 123 .");
        Part[] beat = [Broom.Plays("- - x - - - x -"), Block.Plays("- - - - - - - - | - - - - - o x -")];

        return new Song(beats: 116, stepsPerBar: 8, swing: 0.2)
            .Bars("C | Am | D7 | G7", oom, pah, Block.Plays("x - - - o - - -"))
            .Bars(Verse, [oom, pah, Clarinet.Plays(Tune), Marimba.Plays(Answer), .. beat])
            .Bars(Close, [oom, pah, Clarinet.Plays(TuneEnd), Bells.Plays(TuneEnd, 0.8), Marimba.Plays(Answer), .. beat])
            .Bars(Hiding, oom, Marimba.Plays(Sneaking), Pizzicato.Plays(". . 12 . . . 23 ."), Triangle.Plays("x - - - - - - - | - - - - - - - -"))
            .Bars(Verse, [oom, Marimba.Plays(Tune), pah, Bells.Plays(Answer), .. beat])
            .Bars(Hiding, [oom, pah, Clarinet.Plays(Sneaking), Marimba.Plays("1 3 2 3 1 3 2 3", 0.5), .. beat])
            .Bars(Close, [oom, pah, Clarinet.Plays(TuneEnd), Marimba.Plays(TuneEnd, 0.7), Bells.Plays(Answer), Triangle.Plays("- - - - x - - -"), .. beat])
            .Bars("F | G7 | C | C", [Bass.Plays("r - - - a - - - | r - - - a - - - | r . . . r . . . | - - - - - - - -"), Pizzicato.Plays(". . 123 . . . 123 . | . . 123 . . . 123 . | 123 . . . 123 . . . | - - - - - - - -"), Clarinet.Plays("A5 . F5 . C5 . A4 . | B4 . D5 . F5 . B4 . | C5 . . . C6 . . . | . . . . . . . ."), Marimba.Plays(". . . . . . . . | . . . . . . . . | C5 . . . G5 . . . | . . . . . . . .")]);
    }
}
