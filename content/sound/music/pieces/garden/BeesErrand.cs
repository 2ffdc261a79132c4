/*
 * Builds a quick, lightly swung piece of 56 bars, eight steps each. Write makes the accompaniment
 * once and hands the same parts to many sections, so an edit to oom or pah is heard in all the
 * verses. Tune and Hum follow the chords of Verse, Lost those of Detour; swapping them would set
 * notes against the wrong chords.
 */
using static Content.Sounds.GardenBand;

namespace Content.Sounds;

/// <summary>From flower to flower, and never twice the same way.</summary>
public static class BeesErrand
{
    /// <summary>
    /// Bar 7 holds two chords, and Tune splits with them: C#6 and A5 belong to A7 in the first four
    /// steps, C6 and F#5 to D7 in the last four.
    /// </summary>
    private const string Verse = "G | Em | C | D7 | G | Em | A7 D7 | G";
    private const string Detour = "Em | B7 | Em | A7 | C | G | A7 | D7";

    private const string Tune = """
        G5 . D5 . B4 D5 G5 . | G5 . E5 . B4 E5 G5 . | E5 . G5 . C6 B5 A5 G5 | F#5 - . D5 - . . . |
        G5 . D5 . B4 D5 G5 . | G5 . E5 . B4 E5 G5 B5 | C#6 . A5 . C6 . F#5 . | G5 - . . G4 . . .
        """;
    private const string Lost = """
        E5 - G5 - B5 - - A5 | F#5 - - D#5 B4 - . . | E5 - G5 - B5 - E6 - | C#6 - - - A5 - . . |
        C6 . G5 . E5 G5 C6 . | B5 . G5 . D5 G5 B5 . | A5 . E5 . C#5 E5 A5 . | D5 E5 F#5 A5 C6 . . .
        """;
    private const string Hum = """
        B4 - - - D5 - - - | B4 - - - G4 - - - | C5 - - - E5 - - - | A4 - - - C5 - . . | B4 - - - D5 - - - | B4 - - - E5 - - - | E5 - - - D5 - - - | B4 - . . G4 . . .
        """;

    public static Song Write()
    {
        var oom = Bass.Plays("r - . - a - . -");
        var pah = Pizzicato.Plays(". . 123 . . . 123 .");
        var wings = Marimba.Plays("1 3 2 3 1 3 2 3", 0.5);
        Part[] beat = [Broom.Plays("- - x - - - x -"), Block.Plays("- - - o - - x -")];

        // Brackets are needed where beat is spread into the list. In bar 3 of the close, bass,
        // pizzicato and marimba strike together on steps 1 and 5, and the last bar brings no new
        // notes.
        return new Song(beats: 124, stepsPerBar: 8, swing: 0.1)
            .Bars("G | Em | C | D7", oom, wings)
            .Bars(Verse, [oom, pah, Tapped(Tune), .. beat])
            .Bars(Verse, [oom, pah, Blown(Tune), Harp.Plays("1 2 3 4 3 2 3 4", 0.6), .. beat])
            .Bars(Detour, oom, wings, Fluted(Lost), Triangle.Plays("x - - - - - - -"))
            .Bars(Verse, [oom, pah, Tapped(Tune), Clarinet.Plays(Hum, 0.6), Bells.Plays(Tune, 0.6), .. beat])
            .Bars(Detour, [oom, pah, Blown(Lost), wings, .. beat])
            .Bars(Verse, [oom, pah, Fluted(Tune), wings, Bells.Plays(Tune, 0.6), .. beat])
            .Bars("C | D7 | G | G", Bass.Plays("r - . - a - . - | r - . - a - . - | r . . . r . . . | - - - - - - - -"), Pizzicato.Plays(". . 123 . . . 123 . | . . 123 . . . 123 . | 123 . . . 123 . . . | - - - - - - - -"), Marimba.Plays("E5 . G5 . C6 . G5 . | F#5 . A5 . C6 . A5 . | B5 . . . G5 . . . | . . . . . . . ."));
    }
}
