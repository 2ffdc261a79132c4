/*
 * Builds a waltz of 88 bars, six steps each, so a beat is two steps: the bass takes step 1 and the
 * pizzicato steps 3 and 5. Verse with Tune and Ribbons with Braids are 16 bars each. They
 * alternate, starting and ending on Verse, between a four-bar opening and a four-bar close.
 */
using static Content.Sounds.GardenBand;

namespace Content.Sounds;

/// <summary>White columns, ribbons, and a comb for the mane.</summary>
public static class PavilionWaltz
{
    private const string Verse = "G | G | D7 | D7 | D7 | D7 | G | G | G | G | C | C | D7 | D7 | G | G";
    private const string Ribbons = "Em | Em | B7 | B7 | Em | A7 | D | D7 | C | G | D7 | G | C | G | A7 | D7";

    private const string Tune = """
        D5 - - - G5 - | B5 - - - A5 G5 | F#5 - - - A5 - | C6 - - - - - | A5 - - - F#5 - | D5 - - - E5 F#5 | G5 - - - B5 - | D5 - - - - - |
        D5 - - - G5 - | B5 - - - D6 - | E6 - - - C6 - | G5 - - - E5 - | F#5 - A5 - C6 - | A5 - F#5 - D5 - | G5 - - - - - | - - . . . .
        """;
    private const string Braids = """
        E5 - G5 - B5 - | B5 - - - G5 - | D#5 - F#5 - B5 - | A5 - - - F#5 - | G5 - - - E5 - | C#5 - E5 - G5 - | F#5 - - - - - | A5 - - - C6 - |
        C6 - - - G5 - | B5 - - - D5 - | A5 - - - F#5 - | G5 - - - B4 - | C5 - E5 - G5 - | D5 - G5 - B5 - | C#6 - - - A5 - | F#5 - - - D5 -
        """;

    public static Song Write()
    {
        // Alternates r and a over two bars, which suits Verse, where chords come in pairs of bars:
        // the first G gets r, the second a. The close moves from C to D7 to G a bar at a time, so
        // its bass is written out with r for each.
        var one = Bass.Plays("r - - - . . | a - - - . .");
        var two = Pizzicato.Plays(". . 123 . 123 .");
        var strings = Harp.Plays("1 2 3 4 3 2", 0.8);
        // The first verse writes the Broom pattern out again by itself, so an edit here does not
        // reach it.
        Part[] beat = [Broom.Plays("- - o - o -"), Triangle.Plays("x - - - - - | - - - - - -")];

        return new Song(beats: 140, stepsPerBar: 6, swing: 0)
            .Bars("G | D7 | G | D7", one, strings)
            .Bars(Verse, one, two, Fluted(Tune), Broom.Plays("- - o - o -"))
            .Bars(Ribbons, one, strings, Blown(Braids))
            .Bars(Verse, [one, two, strings, Tapped(Tune), Bells.Plays(Tune, 0.7), .. beat])
            .Bars(Ribbons, [one, two, Fluted(Braids), Marimba.Plays("1 - 2 - 3 -", 0.5), .. beat])
            .Bars(Verse, [one, two, strings, Blown(Tune), Bells.Plays(Tune, 0.7), .. beat])
            .Bars("C | D7 | G | G", Bass.Plays("r - - - . . | r - - - . . | r - - - - - | - - - - - -"), Pizzicato.Plays(". . 123 . 123 . | . . 123 . 123 . | 123 - - - - - | - - - - - -"), Harp.Plays("1 2 3 4 3 2 | 1 2 3 4 3 2 | 1 2 3 4 5 6 | - - - - - -"));
    }
}
