/*
 * Builds a jig of 54 bars, six steps each, felt as two groups of three: the drum falls on steps 1
 * and 4. Round takes Tune and Turn takes Higher, and both are played first over band and again
 * over everybody. Four bars without a melody split the dance before one more pass of each.
 */
using static Content.Sounds.PartyBand;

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
        Part[] band = [Guitar.Plays("D - U D - U"), Bass.Plays("r - - a - -"), Drum.Plays("x - - x - -"), Shaker.Plays("x o o x o o")];
        Part[] everybody = [.. band, Ukulele.Plays(". . 123 . . 123"), Claps.Plays("- - - x - -")];

        // Sections name their players instead of using Led or Followed, so the lead is fixed. The
        // close repeats bar 7 of Tune, D5 G5 B4 over G and A4 D5 F#4 over D7, and lands on G4.
        return new Song(beats: 180, stepsPerBar: 6, swing: 0)
            .Bars(Round, [.. band, Whistle.Plays(Tune)])
            .Bars(Round, [.. everybody, Clarinet.Plays(Tune), Bells.Plays(Tune, 0.7)])
            .Bars(Turn, [.. band, Whistle.Plays(Higher)])
            .Bars(Turn, [.. everybody, Whistle.Plays(Higher, 0.8), Clarinet.Plays(Higher, 0.6), Bells.Plays(Higher, 0.7)])
            .Bars("Em | C | G | D7", everybody)
            .Bars(Round, [.. everybody, Fiddle.Plays(Tune), Bells.Plays(Tune, 0.7)])
            .Bars(Turn, [.. everybody, Clarinet.Plays(Higher), Whistle.Plays(Higher, 0.7)])
            .Bars("G D7 | G", Guitar.Plays("D - U D - U | D - - - - -"), Bass.Plays("r - - a - - | r - - - - -"), Drum.Plays("x - - x - - | x - - - - -"), Whistle.Plays("D5 G5 B4 A4 D5 F#4 | G4 - - - - ."));
    }
}
