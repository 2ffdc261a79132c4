/*
 * Builds a bright dance of 56 bars, eight steps each. Tune, Second and Fingers share the chords of
 * Verse, so Second can go under Tune; Higher belongs to Turn. Write prepares two guitar figures, a
 * bass, a ukulele and a drum array, and the sections differ in which of these they take and who
 * carries the melody.
 */
using static Content.Sounds.RanchBand;

namespace Content.Sounds;

/// <summary>For full hands and light feet.</summary>
public static class HayAndHoney
{
    private const string Verse = "D | G | D | A | D | G | D A | D";
    /// <summary>
    /// Closes on A and A7, where Higher comes down from C#6 to G5, the seventh of A7, before Verse
    /// returns on D.
    /// </summary>
    private const string Turn = "Bm | G | D | A | Bm | G | A | A7";

    private const string Tune = """
        F#5 - A5 F#5 D5 - F#5 - | G5 - B5 G5 D5 - - - | F#5 - A5 F#5 D5 - F#5 - | E5 - - - C#5 - E5 - |
        F#5 - A5 F#5 D5 - A5 - | B5 - A5 G5 B5 - - - | A5 - F#5 - E5 - C#5 - | D5 - - - - - . .
        """;
    private const string Higher = """
        D6 - - B5 F#5 - B5 - | D6 - - B5 G5 - - - | A5 - - F#5 D5 - F#5 - | E5 - A5 - - - - - |
        D6 - - B5 F#5 - B5 - | D6 - - E6 D6 - B5 - | C#6 - A5 - E5 - A5 - | G5 - E5 - C#5 - E5 -
        """;
    private const string Second = """
        D5 - - - A4 - D5 - | D5 - - - B4 - - - | D5 - - - A4 - D5 - | C#5 - - - A4 - - - | D5 - - - A4 - D5 - | G5 - - - D5 - - - | F#5 - D5 - C#5 - A4 - | F#4 - - - - - . .
        """;
    private const string Fingers = """
        D4 F#4 A4 D5 A4 F#4 A4 - | G4 B4 D5 B4 G4 - B4 - | F#4 A4 D5 A4 F#4 - A4 - | E4 A4 C#5 A4 E5 - - - |
        D5 A4 F#4 A4 D5 - F#5 - | G5 D5 B4 D5 G4 - B4 - | A4 F#4 D4 F#4 E4 A4 C#5 - | D5 - - - - - . .
        """;

    public static Song Write()
    {
        var skipping = Guitar.Plays("r 3 2 4 a 3 2 4");
        var strumming = Guitar.Plays("D - D U D - D U");
        var hopping = Bass.Plays("r - . - a - . -");
        var offbeat = Ukulele.Plays(". . 123 . . . 123 123");
        // Order matters, because sections pick by index: beat[0] is Kick and beat[2] is Shaker. A
        // player put in front would change what the first and third verses hear.
        Part[] beat = [Kick.Plays("x - - - x - - -"), Snap.Plays("- - x - - - x -"), Shaker.Plays("x o o o x o o o")];

        // Bar 2 of the close has two chords, so its bass plays r on steps 1 and 5, once for D and
        // once for A.
        return new Song(beats: 112, stepsPerBar: 8, swing: 0.08)
            .Bars("D | G | D | A", Guitar.Plays("r 3 2 4 a 3 2 4", 1.2), Shaker.Plays("x o o o x o o o"))
            .Bars(Verse, skipping, hopping, Picked(Tune), beat[2])
            .Bars(Verse, [skipping, hopping, offbeat, Bowed(Tune), Clarinet.Plays(Second, 0.6), .. beat])
            .Bars(Turn, [strumming, hopping, Whistled(Higher), Other.Plays("r 3 2 4 a 3 2 4"), .. beat])
            .Bars(Verse, skipping, hopping, offbeat, Solo.Plays(Fingers), beat[0], beat[2])
            .Bars(Turn, [strumming, hopping, offbeat, Blown(Higher), Other.Plays("D - D U D - D U"), .. beat])
            .Bars(Verse, [strumming, hopping, offbeat, Whistled(Tune), Fiddle.Plays(Second, 0.55), .. beat])
            .Bars("G | D A | D | D", Guitar.Plays("r 3 2 4 a 3 2 4 | r 3 2 4 a 3 2 4 | D - - - - - - - | - - - - - - - -"), Bass.Plays("r - - - a - - - | r - - - r - - - | r - - - - - - - | - - - - - - - -"), Solo.Plays("B4 - D5 - G4 - B4 - | A4 - F#4 - E4 - C#4 - | D4 - - - - - - - | - - - - - - - -", 0.8));
    }
}
