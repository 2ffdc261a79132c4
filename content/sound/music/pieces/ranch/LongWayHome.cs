/*
 * Writes a slow song as text: chord names lay out the bars, and each player gets a line of steps
 * to go over them. Write first makes the guitar, bass and drum parts that several sections share,
 * then adds the sections in order with Bars, from a lone guitar to the full band and back to a
 * quiet end. Bars are divided by strokes, and each holds eight steps to agree with stepsPerBar.
 */
using static Content.Sounds.RanchBand;

namespace Content.Sounds;

/// <summary>The road in the last light, and somebody who knows it.</summary>
public static class LongWayHome
{
    /// <summary>
    /// Bar seven holds two chords. Tune follows them there: D5 and G5 belong to G, then F#5 in the
    /// second half belongs to D.
    /// </summary>
    private const string Verse = "Em7 | C | G | D | Em7 | C | G D | Em";
    private const string Bridge = "C | D | G | Em | Am7 | D | G | Bm";

    private const string Tune = """
        B4 - - - E5 - F#5 - | G5 - - - E5 - - - | D5 - - - B4 - D5 - | A4 - - - - - . . |
        B4 - - - E5 - F#5 - | G5 - - A5 G5 - E5 - | D5 - G5 - F#5 - D5 - | E5 - - - - - . .
        """;
    private const string Home = """
        G5 - - - E5 - G5 - | A5 - - - F#5 - D5 - | B5 - - A5 G5 - D5 - | E5 - - - - - G5 - |
        C6 - - B5 A5 - G5 - | F#5 - - - A5 - D5 - | G5 - - - - - B4 - | D5 - - - F#5 - . .
        """;
    /// <summary>
    /// Eight bars long, because it runs beside Tune over Verse. The clarinet takes it where Bowed
    /// puts the fiddle first, and the fiddle takes it where Blown puts the harmonica first.
    /// </summary>
    private const string Under = """
        G4 - - - - - B4 - | C5 - - - G4 - - - | B4 - - - G4 - - - | F#4 - - - - - . . | G4 - - - - - B4 - | C5 - - - - - G4 - | B4 - - - A4 - - - | G4 - - - - - . .
        """;

    public static Song Write()
    {
        var picking = Guitar.Plays("r 2 3 4 3 2 a 2");
        // Sounds on steps one and seven, the same two steps as the kick in road, so the two
        // patterns should change together.
        var deep = Bass.Plays("r - - - - - a -");
        Part[] road = [Kick.Plays("x - - - - - x -"), Shaker.Plays("- - o - - - o -")];

        return new Song(beats: 76, stepsPerBar: 8, swing: 0.06)
            .Bars("Em7 | C", Guitar.Plays("r 2 3 4 3 2 a 2", 1.2))
            .Bars(Verse, picking, deep, Picked(Tune))
            .Bars(Verse, [picking, deep, Bowed(Tune), Clarinet.Plays(Under, 0.6), .. road])
            .Bars(Bridge, [picking, Other.Plays("D - - - - - D U"), deep, Whistled(Home), .. road])
            .Bars(Verse, [picking, deep, Blown(Tune), Fiddle.Plays(Under, 0.55), Other.Plays("- - 34 - - - 34 -"), .. road])
            .Bars("C | G | Em | Em", Guitar.Plays("r 2 3 4 3 2 a 2 | r 2 3 4 3 2 a 2 | D - - - - - - - | - - - - - - - -"), Bass.Plays("r - - - - - - -"), Solo.Plays("E4 - G4 - C5 - - - | B4 - - - D4 - G4 - | E4 - - - - - - - | - - - - - - - -", 0.8));
    }
}
