/*
 * Writes the forest piece: players first, then the short patterns that repeat, then five sections
 * chained onto one Song, from a sparse opening to the fullest at the end. Each section pairs a row
 * of chords with the parts that play over them; eight steps fill a bar, and patterns shorter than
 * the chords start again. The melodies and the lights kept as constants run eight bars, as Path
 * and Clearing do, so a change in the length of one needs the same change in its partner.
 */
namespace Content.Sounds;

/// <summary>Mysterious and calm: a low flute among tall trees.</summary>
public static class DeepForest
{
    private const string Path = "Em7 | Em7 | Cmaj7 | Cmaj7 | Am7 | Em | Bm7 | Bm7";
    private const string Clearing = "Cmaj7 | D | Em | A | Cmaj7 | D | Bm7 | Bm7";

    private const string Tune = """
        B4 - - - E5 - F#5 - | G5 - - - - - F#5 - | E5 - - - - - B4 - | - - - - . . . . |
        C5 - - - B4 - A4 - | B4 - - - - - G4 - | A4 - - - F#4 - - - | - - - - . . . .
        """;
    private const string High = """
        G5 - - - E5 - G5 - | A5 - - - F#5 - A5 - | B5 - - - - - G5 - | E5 - - - C#5 - E5 - |
        G5 - - - - - E5 - | D5 - - - F#5 - A5 - | F#5 - - - - - - - | - - - - . . . .
        """;
    private const string Under = """
        G3 - - - - - - - | E3 - - - - - G3 - | E3 - - - G3 - - - | C4 - - - G3 - - - |
        A3 - - - - - G3 - | E3 - - - - - - - | F#3 - - - - - A3 - | B3 - - - F#3 - - -
        """;
    private const string Lights = """
        - - - - - - B5 - | - - E6 - - - - - | - - - - - - G5 - | - - G5 - E6 - - - |
        - - - - - - E6 - | - - B5 - - - - - | - - - - - - D6 - | - - A5 - F#5 - - -
        """;

    public static Song Write()
    {
        Player flute = new(0.048, 0.1, 0.9) { Sings = Instruments.Flute, Release = 0.2 };
        Player cello = new(0.055, -0.3, 0.7) { Sings = Instruments.Cello, Release = 0.4 };
        // The 1.6 seconds of Release match the tail that Instruments.Pad adds to a held note.
        // Close(52) gives Em7 the voices 52, 55, 59 and 62.
        Player pad = new(0.019, 0, 0.5) { Strikes = Instruments.Pad, Holds = true, Hand = Hands.Close(52), Release = 1.6 };
        // The last three tones and their octaves make six voices for each chord, so ripples may go
        // up to 6 but not to 7. Cmaj7 gives 64, 67, 71, 76, 79 and 83, without its C.
        Player kalimba = new(0.17, -0.35, 0.6) { Strikes = Instruments.Kalimba, Hand = Hands.Close(60, ^3..), Release = 1 };
        Player lights = new(0.095, 0.5, 1) { Strikes = Instruments.Celesta, Release = 2 };
        Player bass = new(1.2, 0, 0.2) { Strikes = Instruments.Bass, Hand = Hands.Bass, Release = 0.4 };
        Player tom = new(0.21, -0.1, 0.6) { Strikes = Drums.Tom }, shaker = new(0.3, 0.4, 0.5) { Strikes = Drums.Shaker, Takes = 4 };

        var chords = pad.Plays("r1234 - - - - - - -");
        // In the second bar the notes fall between beats, where the accent is 0.78: a 3 there gets
        // 0.85 x 0.78 = 0.663.
        var drops = kalimba.Plays("1 - 3 - 2 - 4 - | - 3 - 5 - 4 - -");
        var ripples = kalimba.Plays("1 3 2 4 3 5 4 6 | 5 - 4 - 3 - 2 -");
        var roots = bass.Plays("r - - - - - - -");
        var heart = tom.Plays("x - - o - - - - | - - - - - - - -");

        return new Song("music-forest", beats: 66, stepsPerBar: 8, swing: 0, echo: 3.2)
            .Bars("Em7 | Em7 | Cmaj7 | Bm7", chords, drops)
            .Bars(Path, chords, drops, flute.Plays(Tune), roots)
            .Bars("Am7 | Em | Am7 | Bm7", chords, ripples, lights.Plays("- - E6 - - - B5 - | - - G5 - - - - - | - - C6 - - - E6 - | - - D6 - - - - -"), heart, roots)
            .Bars(Clearing, chords, drops, flute.Plays(High), heart, bass.Plays("r - - - a - - -"), shaker.Plays("- - o - - - o -"))
            .Bars(Path, chords, drops, flute.Plays(Tune), cello.Plays(Under), lights.Plays(Lights), heart, bass.Plays("r - - - - - - -"));
    }
}
