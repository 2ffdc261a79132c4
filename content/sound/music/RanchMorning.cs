/*
 * Writes the ranch piece: a whistled tune over picked and strummed guitars, with a bridge, a
 * guitar solo, and verses where a second whistle joins. Players come first, then the patterns that
 * several sections share, then seven sections that pair chords with parts. The long melodies run
 * eight bars, like Verse and Bridge, while one-bar patterns repeat to fill them. The closing D7
 * leads back to the opening G.
 */
namespace Content.Sounds;

/// <summary>Sunny: someone whistles over a guitar on the way to work.</summary>
public static class RanchMorning
{
    private const string Verse = "G | C | G | D | Em | C | G D | G";
    /// <summary>
    /// The slash in G/B changes only the bass note, so that the bass climbs through Am, G/B, C and
    /// D7 as 33, 35, 36 and 38.
    /// </summary>
    private const string Bridge = "Em | Bm | C | G | Am | G/B | C | D7";

    private const string Tune = """
        D5 - G5 - A5 - B5 - | C6 - - B5 A5 - G5 - | B5 - - - G5 - - - | A5 - - - - . D5 - |
        G5 - G5 A5 B5 - D6 - | E6 - - D6 C6 - A5 - | B5 - G5 - A5 - F#5 - | G5 - - - - - . .
        """;
    private const string TuneAgain = """
        D5 E5 G5 - A5 - B5 - | C6 - - B5 A5 - C6 - | B5 - - D6 - - B5 - | A5 - - - - - D5 - |
        G5 - G5 A5 B5 - D6 - | E6 - - G6 E6 - C6 - | B5 - G5 - A5 - F#5 - | G5 - - - - - . .
        """;
    /// <summary>
    /// Goes with TuneAgain, not with Tune: it waits for a bar and then runs below it in nearly the
    /// same rhythm, so a change of rhythm in one is needed in the other.
    /// </summary>
    private const string Second = """
        . . . . . . . . | E5 - - G5 F#5 - E5 - | G5 - - B5 - - G5 - | F#5 - - - - - . . |
        E5 - E5 F#5 G5 - B5 - | C6 - - E6 C6 - A5 - | G5 - D5 - F#5 - D5 - | D5 - - - - - . .
        """;
    private const string Middle = """
        G5 - - F#5 E5 - G5 - | F#5 - - - D5 - - . | E5 - - F#5 G5 - E5 - | D5 - - - - - . . |
        C6 - - B5 A5 - E5 - | B5 - - A5 G5 - D5 - | E5 - G5 - C6 - E6 - | D6 - - - - - . .
        """;
    private const string Solo = """
        G4 A4 B4 D5 B4 A4 G4 E4 | G4 - C5 B4 C5 - E5 - | D5 B4 G4 A4 B4 - D5 - | A4 - F#4 A4 D5 - - - |
        E5 - D5 B4 G4 A4 B4 - | C5 B4 A4 G4 E4 - G4 - | B4 A4 G4 - F#4 E4 D4 F#4 | G4 - - - B4 - D5 -
        """;

    public static Song Write()
    {
        Player whistle = new(0.12, 0.08, 0.5) { Sings = Instruments.Whistle, Release = 0.08 };
        Player friend = new(0.065, -0.3, 0.5) { Sings = Instruments.Whistle, Release = 0.08 };
        Player guitar = new(0.7, -0.3, 0.25) { Strikes = Instruments.Guitar, Hand = Hands.Guitar, Takes = 2 };
        // A copy of guitar that keeps its sound and its hand, so a change to those above reaches
        // both; only place, volume and takes differ.
        Player other = guitar with { Place = 0.6, Volume = 0.45, Takes = 1 };
        Player lead = new(0.85, 0.25, 0.35) { Strikes = Instruments.Guitar };
        Player ukulele = new(0.65, 0.45, 0.25) { Strikes = Instruments.Ukulele, Release = 0.06 };
        Player bass = new(1.15, 0, 0.08) { Strikes = Instruments.Bass, Hand = Hands.Bass };
        Player kick = new(0.45, 0, 0.05) { Strikes = Drums.Kick };
        Player snap = new(0.95, 0.15, 0.3) { Strikes = Drums.Snap, Takes = 4 }, shaker = new(0.15, -0.45, 0.1) { Strikes = Drums.Shaker, Takes = 4 };

        // Guitar shapes have four voices, so 5 and up would fail here. For G the bar runs 43, 59,
        // 55, 67, 50, 59, 55, 67, where r and a take turns in the bass.
        var picking = guitar.Plays("r 3 2 4 a 3 2 4");
        var strumming = guitar.Plays("D - D U - U D U");
        var walking = bass.Plays("r - - - a - - -");
        var offbeat = ukulele.Plays(". . 123 . . . 123 .");
        // Two of the verses write out their own kick, snap or shaker instead of using this list,
        // so a new rhythm has to be entered there too.
        Part[] beat = [kick.Plays("x - - - x - - -"), snap.Plays("- - x - - - x -"), shaker.Plays("o o x o o o x o")];

        // In the opening the shaker has two bars of dashes, which are silent as nothing rings yet,
        // and so enters in bar three. A step lasts 0.3 seconds, and swing 0.12 makes every second
        // one 0.036 late.
        return new Song("music-ranch", beats: 100, stepsPerBar: 8, swing: 0.12, echo: 1.3)
            .Bars("G | C/G | G | D7", guitar.Plays("r 3 2 4 a 3 2 4", 1.5), shaker.Plays("- - - - - - - - | - - - - - - - - | o o x o o o x o | o o x o o o x o"))
            .Bars(Verse, picking, walking, whistle.Plays(Tune), kick.Plays("x - - - x - - -"), shaker.Plays("o o x o o o x o"))
            .Bars(Verse, [picking, walking, offbeat, whistle.Plays(TuneAgain), friend.Plays(Second), .. beat])
            .Bars(Bridge, [strumming, other.Plays("D - D U - U D U"), walking, whistle.Plays(Middle), .. beat])
            .Bars(Verse, [picking, walking, offbeat, lead.Plays(Solo), kick.Plays("x - - - x - - -"), snap.Plays("- - x - - - x -")])
            .Bars(Verse, [strumming, other.Plays("r 3 2 4 a 3 2 4"), bass.Plays("r - - r a - r -"), offbeat, whistle.Plays(TuneAgain), friend.Plays(Second), .. beat])
            .Bars("Em | C | G | D7", picking, walking, shaker.Plays("o o x o o o x o"), lead.Plays("G4 - B4 - E5 - - - | D5 - C5 - G4 - - - | B4 - - - D5 - - - | C5 - A4 - F#4 - - -", 0.8));
    }
}
