/*
 * Composes a ragtime with plenty of swing over a chain of seventh chords. Write keeps one guitar
 * figure and one bass figure going from the first verse to the last, and gets its variety from the
 * tune, the second voice and the drums. The inner sections are eight bars each, with four bars of
 * guitar before them and four bars of farewell after.
 */
using static Content.Sounds.RanchBand;

namespace Content.Sounds;

/// <summary>Polished boots, a straw hat, and an old rag that everybody knows.</summary>
public static class SundayBoots
{
    /// <summary>
    /// The tunes follow the raised thirds of these chords: G# over E7 in bar two, C# over A7 in bar
    /// three. Changing a chord here means changing those notes in Tune and Bow as well.
    /// </summary>
    private const string Verse = "G | E7 | A7 | D7 | G | E7 | A7 D7 | G";
    private const string Bridge = "C | C | G | G | A7 | A7 | D7 | D7";

    private const string Tune = """
        B4 D5 - G5 - D5 B4 - | B4 E5 - G#5 - E5 - - | C#5 E5 - A5 - G5 E5 - | F#5 - - - . D5 E5 F#5 |
        G5 - - D5 - B4 D5 - | E5 - - D5 - B4 G#4 - | A4 C#5 E5 - D5 - F#5 - | G5 - - - - . . .
        """;
    /// <summary>
    /// Goes with Bridge, where each chord lasts two bars, so its figures come in pairs. C#5 appears
    /// in bars five and six, just where A7 does.
    /// </summary>
    private const string Strut = """
        E5 - G5 E5 - C5 - - | E5 - G5 A5 - G5 E5 - | D5 - G5 D5 - B4 - - | D5 - G5 B5 - G5 D5 - |
        C#5 - E5 C#5 - A4 - - | C#5 - E5 G5 - E5 C#5 - | D5 - F#5 - A5 - C6 - | A5 - F#5 - D5 - . .
        """;
    /// <summary>
    /// A slow line under Tune with about two notes a bar. In bar seven it has G4 for A7, then F#4
    /// and A4 for D7.
    /// </summary>
    private const string Bow = """
        G4 - - - B4 - - - | G#4 - - - B4 - - - | A4 - - - C#5 - - - | C5 - - - A4 - . . | B4 - - - G4 - - - | G#4 - - - E4 - - - | G4 - - - F#4 - A4 - | B4 - - - - . . .
        """;

    public static Song Write()
    {
        var thumb = Guitar.Plays("r - 234 - a - 234 -");
        var walking = Bass.Plays("r - - - a - - -");
        // The shaker must stay third, as the first verse uses beat[2] alone.
        Part[] beat = [Kick.Plays("x - - - x - - -"), Snap.Plays("- - x - - - x o"), Shaker.Plays("o - x o o - x o")];

        // In bar three of the close, guitar, bass and solo all strike on steps one and four. The
        // three lines are written out separately, so move such a stroke in all of them.
        return new Song(beats: 94, stepsPerBar: 8, swing: 0.26)
            .Bars("G | E7 | A7 D7 | G", Guitar.Plays("r - 234 - a - 234 -", 1.2))
            .Bars(Verse, thumb, walking, Picked(Tune), beat[2])
            .Bars(Verse, [thumb, walking, Ukulele.Plays(". . 123 . . . 123 ."), Blown(Tune), Friend.Plays(Bow, 0.8), .. beat])
            .Bars(Bridge, [thumb, walking, Whistled(Strut), Other.Plays("- - D - - - D U"), .. beat])
            .Bars(Verse, [thumb, walking, Ukulele.Plays(". . 123 . . . 123 ."), Bowed(Tune), Clarinet.Plays(Bow, 0.6), .. beat])
            .Bars("A7 | D7 | G | G", Guitar.Plays("r - 234 - a - 234 - | r - 234 - a - 234 - | D - - D - - - - | - - - - - - - -"), Bass.Plays("r - - - a - - - | r - - - a - - - | r - - r - - - - | - - - - - - - -"), Solo.Plays("A4 C#5 E5 - G5 - E5 - | D5 - F#4 - A4 - C5 - | B4 - - G4 - - - - | - - - - - - - -", 0.8));
    }
}
