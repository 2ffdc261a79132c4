/*
 * Writes the garden piece, in which clarinet, marimba and bells pass the same melodies around over
 * a bass and plucked chords. Each section names its chords and the parts that play them; a part
 * ties a player to a pattern, so one melody can go to several players. The last section ends on
 * G7, which leads back to the C of the opening.
 */
namespace Content.Sounds;

/// <summary>Playful: clarinet and marimba chase each other round the beds.</summary>
public static class GardenGames
{
    private const string Verse = "C | C | F | C | D7 | G7 | C A7 | D7 G7";
    private const string Close = "C | C | F | C | D7 | G7 | D7 G7 | C";
    private const string Hiding = "Am | E7 | Am | D7 | F | C | D7 | G7";

    private const string Tune = """
        E5 . G5 . E5 F5 F#5 G5 | C6 - . G5 - . . . | A5 . F5 . A5 G5 F5 . | E5 - - . . . . . |
        F#5 . A5 . F#5 G5 G#5 A5 | B5 - . D5 - . . . | G5 . E5 . A5 . G5 . | F#5 . A5 . G5 . B4 .
        """;
    /// <summary>
    /// The first six bars equal those of Tune; the last two follow Close, where D7 and G7 share bar
    /// seven and C fills bar eight. Over Verse they would meet C A7 and D7 G7 instead.
    /// </summary>
    private const string TuneEnd = """
        E5 . G5 . E5 F5 F#5 G5 | C6 - . G5 - . . . | A5 . F5 . A5 G5 F5 . | E5 - - . . . . . |
        F#5 . A5 . F#5 G5 G#5 A5 | B5 - . D5 - . . . | F#5 . A5 . G5 A5 B5 . | C6 . G5 . C5 . . .
        """;
    /// <summary>
    /// Speaks in the rests of the tune: in bar four Tune falls silent at the fourth step, just
    /// where G5 enters here. Bars seven and eight are empty, so it fits both Tune and TuneEnd.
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
        Player clarinet = new(0.15, 0.12, 0.35) { Sings = Instruments.Clarinet, Release = 0.05 };
        Player marimba = new(0.36, -0.35, 0.35) { Strikes = Instruments.Marimba, Release = 0.3, Hand = Hands.Close(60) };
        Player bells = new(0.12, 0.4, 0.5) { Strikes = Instruments.Celesta, Release = 0.5 };
        Player pizzicato = new(1.05, 0.3, 0.3) { Strikes = Instruments.Pizzicato, Hand = Hands.Close(55) };
        Player bass = new(1.5, 0, 0.15) { Strikes = Instruments.Bass, Hand = Hands.Bass, Release = 0.1 };
        Player block = new(0.32, -0.5, 0.3) { Strikes = Drums.Block }, brush = new(0.48, 0.1, 0.2) { Strikes = Drums.Brush, Takes = 4 };
        Player triangle = new(0.046, 0.55, 0.4) { Strikes = Drums.Triangle, Release = 0.6 };

        // The chord is looked up for each step, so in the bar C A7 the r takes C, 36, and the a
        // four steps later takes the fifth of A7, which is E, 40.
        var oom = bass.Plays("r - - - a - - -");
        // The dot after 123 ends the chord one step after it starts; a dash would let it ring on.
        var pah = pizzicato.Plays(". . 123 . . . 123 .");
        Part[] beat = [brush.Plays("- - x - - - x -"), block.Plays("- - - - - - - - | - - - - - o x -")];

        // A step lasts 30 / 116 = 0.259 seconds, and with swing 0.2 every second step comes a
        // fifth of that late, about 0.052.
        return new Song("music-garden", beats: 116, stepsPerBar: 8, swing: 0.2, echo: 1)
            .Bars("C | Am | D7 | G7", oom, pah, block.Plays("x - - - o - - -"))
            .Bars(Verse, [oom, pah, clarinet.Plays(Tune), marimba.Plays(Answer), .. beat])
            .Bars(Close, [oom, pah, clarinet.Plays(TuneEnd), bells.Plays(TuneEnd, 0.8), marimba.Plays(Answer), .. beat])
            .Bars(Hiding, oom, marimba.Plays(Sneaking), pizzicato.Plays(". . 12 . . . 23 ."), triangle.Plays("x - - - - - - - | - - - - - - - -"))
            .Bars(Verse, [oom, marimba.Plays(Tune), pah, bells.Plays(Answer), .. beat])
            .Bars(Hiding, [oom, pah, clarinet.Plays(Sneaking), marimba.Plays("1 3 2 3 1 3 2 3", 0.5), .. beat])
            .Bars(Close, [oom, pah, clarinet.Plays(TuneEnd), marimba.Plays(TuneEnd, 0.7), bells.Plays(Answer), triangle.Plays("- - - - x - - -"), .. beat])
            .Bars("C | A7 | D7 | G7", [oom, pah, .. beat]);
    }
}
