/*
 * Writes the party dance, whose first four sections alternate between a small band and everybody,
 * who are the band with ukulele and snaps added. The first tune goes from the whistle to clarinet
 * and bells, and the second is then shared by all three. A bar has six steps and lasts one second,
 * so the 36 bars take 36 seconds once through.
 */
namespace Content.Sounds;

/// <summary>For the dance round the fountain: a jig for whistle, clarinet and guitars, two beats to a second.</summary>
public static class PartyJig
{
    private const string Round = "G | C | G | D7 | G | C | G D7 | G";
    private const string Turn = "Em | C | G | D | Em | C | G D7 | G";

    private const string Tune = """
        D5 B4 G4 G4 B4 D5 | E5 C5 E5 G5 - E5 | D5 B4 G4 B4 C5 D5 | C5 A4 F#4 A4 - . |
        D5 B4 G4 G4 B4 D5 | E5 C5 E5 G5 F#5 E5 | D5 G5 B4 A4 D5 F#4 | G4 - B4 G4 - .
        """;
    private const string Higher = """
        E5 - G5 B5 - G5 | E5 G5 E5 C5 - E5 | D5 - G5 B5 A5 G5 | F#5 A5 F#5 D5 - F#5 |
        G5 - E5 B4 E5 G5 | G5 E5 C5 E5 F#5 G5 | B5 G5 D5 A5 F#5 D5 | G5 - D5 G5 - .
        """;

    public static Song Write()
    {
        Player whistle = new(0.12, 0.1, 0.4) { Sings = Instruments.Whistle, Release = 0.06 };
        Player clarinet = new(0.13, -0.25, 0.35) { Sings = Instruments.Clarinet, Release = 0.05 };
        Player bells = new(0.09, 0.45, 0.5) { Strikes = Instruments.Celesta, Release = 0.4 };
        Player guitar = new(0.7, -0.35, 0.25) { Strikes = Instruments.Guitar, Hand = Hands.Guitar, Takes = 2 };
        Player ukulele = new(0.6, 0.45, 0.25) { Strikes = Instruments.Ukulele, Release = 0.06 };
        Player bass = new(1.2, 0, 0.08) { Strikes = Instruments.Bass, Hand = Hands.Bass };
        Player drum = new(0.5, 0, 0.1) { Strikes = Drums.Kick }, hands = new(0.95, 0.2, 0.4) { Strikes = Drums.Snap, Takes = 4 };
        Player shaker = new(0.14, -0.45, 0.1) { Strikes = Drums.Shaker, Takes = 4 };

        // D strikes five strings, each 0.05 of a step after the one before, and U only the top
        // three, from the highest down. For G that is 43, 50, 55, 59, 67 and then 67, 59, 55.
        Part[] band = [guitar.Plays("D - U D - U"), bass.Plays("r - - a - -"), drum.Plays("x - - x - -"), shaker.Plays("x o o x o o")];
        // Built from band, so whatever is added there sounds here as well.
        Part[] everybody = [.. band, ukulele.Plays(". . 123 . . 123"), hands.Plays("- - - x - -")];

        // In the second Turn three players share one melody; their 0.8, 0.6 and 0.7 multiply the
        // strength of each note and leave the players' own volumes alone.
        return new Song("music-party", beats: 180, stepsPerBar: 6, swing: 0, echo: 1.1)
            .Bars(Round, [.. band, whistle.Plays(Tune)])
            .Bars(Round, [.. everybody, clarinet.Plays(Tune), bells.Plays(Tune, 0.7)])
            .Bars(Turn, [.. band, whistle.Plays(Higher)])
            .Bars(Turn, [.. everybody, whistle.Plays(Higher, 0.8), clarinet.Plays(Higher, 0.6), bells.Plays(Higher, 0.7)])
            .Bars("Em | C | G | D7", everybody);
    }
}
