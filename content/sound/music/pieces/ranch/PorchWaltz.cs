/*
 * Composes a waltz with six steps to the bar and no swing. Verse and Bridge are sixteen bars each,
 * so every tune laid over them is sixteen bars too, written as two rows of eight. Write shares two
 * guitar figures, a bass and a shaker among the sections, and the melody moves from harmonica to
 * fiddle, guitar and whistle as first choices. The opening and the close are four bars each.
 */
using static Content.Sounds.RanchBand;

namespace Content.Sounds;

/// <summary>Grandmother's favourite: a waltz for two on creaking boards.</summary>
public static class PorchWaltz
{
    private const string Verse = "G | G | C | C | G | Em | A7 | D7 | G | G | C | C | G | D7 | G | G";
    private const string Bridge = "Em | Em | Bm | Bm | C | C | G | D7 | Em | Em | Bm | Bm | C | D7 | G | G";

    /// <summary>
    /// Bar seven has C#5 because Verse has A7 there, whose third is C#. The last bar only holds on
    /// and then rests, which leaves room before the next section.
    /// </summary>
    private const string Tune = """
        D5 - - - B4 - | D5 - G5 - - - | E5 - - - C5 - | E5 - G5 - - - | D5 - B4 - G4 - | B4 - - - E5 - | C#5 - - - E5 C#5 | D5 - - - - - |
        D5 - - - B4 - | D5 - G5 - - - | E5 - - - G5 - | C6 - - - B5 A5 | B5 - - - G5 - | A5 - F#5 - D5 - | G5 - - - - - | - - - - . .
        """;
    /// <summary>
    /// A second voice to Tune, written below it and moving on the same steps, as in bar one, where
    /// B4 and G4 go with D5 and B4. Only bar twelve differs: Tune adds a passing A5 on the sixth
    /// step. A change of rhythm in Tune needs the same change here.
    /// </summary>
    private const string Partner = """
        B4 - - - G4 - | B4 - D5 - - - | C5 - - - G4 - | C5 - E5 - - - | B4 - G4 - D4 - | G4 - - - B4 - | A4 - - - C#5 A4 | A4 - - - - - |
        B4 - - - G4 - | B4 - D5 - - - | C5 - - - E5 - | G5 - - - E5 - | D5 - - - B4 - | F#5 - D5 - C5 - | B4 - - - - - | - - - - . .
        """;
    private const string Turn = """
        G5 - - - F#5 E5 | B5 - - - - - | F#5 - - - E5 D5 | F#5 - - - - - | E5 - - - D5 C5 | G5 - - - E5 - | D5 - - - - - | F#5 - A5 - C6 - |
        B5 - - - A5 G5 | E5 - - - - - | D5 - F#5 - B5 - | F#5 - - - D5 - | G5 - E5 - C5 - | A5 - - - F#5 - | G5 - - - - - | - - - - . .
        """;

    public static Song Write()
    {
        // Two bars long, with r in the first and a in the second. It comes out even only over an
        // even number of bars; sixteen bars hold it eight times.
        var steps = Guitar.Plays("r - 234 - 234 - | a - 234 - 234 -");
        var rolling = Guitar.Plays("r 2 3 4 3 2 | a 2 3 4 3 2");
        var deep = Bass.Plays("r - - - - - | a - - - - -");
        var brush = Shaker.Plays("- - o - o -");

        // The close does not reuse rolling: it has r in both moving bars, as the chord changes
        // from C to D7, and then one last stroke on G with a bar left to ring.
        return new Song(beats: 108, stepsPerBar: 6, swing: 0)
            .Bars("G | D7 | G | D7", Guitar.Plays("r 2 3 4 3 2 | a 2 3 4 3 2", 1.3))
            .Bars(Verse, rolling, deep, Blown(Tune))
            .Bars(Verse, steps, deep, brush, Bowed(Tune), Clarinet.Plays(Partner, 0.55), Ukulele.Plays("- - 123 . 123 ."))
            .Bars(Bridge, rolling, Other.Plays("D - - - U -", 0.8), deep, brush, Picked(Turn), Kick.Plays("x - - - - -"))
            .Bars(Verse, steps, deep, brush, Whistled(Tune), Fiddle.Plays(Partner, 0.5), Ukulele.Plays("- - 123 . 123 ."), Kick.Plays("x - - - - -"))
            .Bars("C | D7 | G | G", Guitar.Plays("r 2 3 4 3 2 | r 2 3 4 3 2 | D - - - - - | - - - - - -"), Bass.Plays("r - - - - - | r - - - - - | r - - - - - | - - - - - -"), Solo.Plays("E4 - G4 - C5 - | A4 - - - F#4 - | G4 - - - - - | - - - - - -", 0.8));
    }
}
