/*
 * Defines the players that the forest pieces share, and three ways to hand a tune to one of them.
 * A musician with Sings gets a Singer in Band, while one with Strikes has his notes rendered on
 * the Shelf beforehand.
 */
namespace Content.Sounds;

/// <summary>Few musicians, far apart, among tall trees.</summary>
public static class ForestBand
{
    /// <summary>
    /// The second number is the place that Seat.Of turns into an angle, negative to the left: 0.5
    /// gives 67.5 degrees, so 0.38 of the volume left and 0.92 right.
    /// </summary>
    public static readonly Musician Flute = new(0.048, 0.1, 0.9) { Sings = Instruments.Flute, Release = 0.2 };
    public static readonly Musician Cello = new(0.055, -0.3, 0.7) { Sings = Instruments.Cello, Release = 0.4, Octave = -1 };
    public static readonly Musician Clarinet = new(0.055, 0.25, 0.9) { Sings = Instruments.Clarinet, Release = 0.15 };
    public static readonly Musician Guitar = new(0.65, -0.15, 0.7) { Strikes = Instruments.Guitar, Octave = -1, Release = 0.5 };
    /// <summary>
    /// Shelf adds the release to the time a note is held, so a longer one also makes the stored
    /// notes longer.
    /// </summary>
    public static readonly Musician Pad = new(0.019, 0, 0.5) { Strikes = Instruments.Pad, Hand = Hands.Close(52), Release = 1.6 };
    public static readonly Musician Kalimba = new(0.17, -0.35, 0.6) { Strikes = Instruments.Kalimba, Hand = Hands.Close(60, ^3..), Release = 1 };
    public static readonly Musician Lights = new(0.095, 0.5, 1) { Strikes = Instruments.Celesta, Hand = Hands.Close(76), Release = 2 };
    public static readonly Musician Bass = new(1.2, 0, 0.2) { Strikes = Instruments.Bass, Hand = Hands.Bass, Release = 0.4 };
    public static readonly Musician Tom = new(0.21, -0.1, 0.6) { Strikes = Drums.Tom }, Shaker = new(0.3, 0.4, 0.5) { Strikes = Drums.Shaker, Takes = 4 };

    /// <summary>
    /// The order matters: Band picks by round among those who are there and free. With all four
    /// free, the first named plays in round 0, the second in round 1, and the first again in round
    /// 4.
    /// </summary>
    public static Part Fluted(string tune) => Flute.Plays(tune).Or(Clarinet.Plays(tune), Guitar.Plays(tune), Cello.Plays(tune, 1.2));
    public static Part Deep(string tune) => Cello.Plays(tune, 1.2).Or(Guitar.Plays(tune), Flute.Plays(tune), Clarinet.Plays(tune));
    public static Part Plucked(string tune) => Guitar.Plays(tune).Or(Flute.Plays(tune), Cello.Plays(tune, 1.2), Clarinet.Plays(tune));
}
