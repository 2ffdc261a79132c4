/*
 * Sets up the evening players and three ways to hand a tune among them. The piano is split into
 * two players: Right is given written notes, while Left has a Hand and is given figures over the
 * chords. The songs of the stables import these names with using static. Some of them, such as
 * Guitar and Bass, also exist in RanchBand with other settings, so a song that imported both bands
 * would not compile where it used such a name.
 */
namespace Content.Sounds;

/// <summary>An old piano in the tack room, and friends who come by in the evening.</summary>
public static class StableBand
{
    public static readonly Musician Right = new(0.17, 0.12, 0.5) { Strikes = Instruments.Piano, Release = 0.5 };
    public static readonly Musician Left = new(0.06, -0.15, 0.4) { Strikes = Instruments.Piano, Hand = Hands.Close(54), Release = 0.5 };
    public static readonly Musician Guitar = new(0.55, -0.2, 0.4) { Strikes = Instruments.Guitar, Hand = Hands.Guitar, Release = 0.3 };
    /// <summary>
    /// Octave is -1 here and on Cello, because both also take tunes that are written for the higher
    /// players.
    /// </summary>
    public static readonly Musician Solo = new(0.95, 0.2, 0.5) { Strikes = Instruments.Guitar, Octave = -1, Release = 0.3 };
    public static readonly Musician Cello = new(0.1, -0.25, 0.6) { Sings = Instruments.Cello, Release = 0.25, Octave = -1 };
    public static readonly Musician Flute = new(0.054, 0.3, 0.8) { Sings = Instruments.Flute, Release = 0.2 };
    public static readonly Musician Clarinet = new(0.08, 0.25, 0.6) { Sings = Instruments.Clarinet, Release = 0.12 };
    public static readonly Musician Box = new(0.09, 0.45, 0.7) { Strikes = Instruments.Celesta, Hand = Hands.Close(76), Release = 1.2 };
    public static readonly Musician Pad = new(0.017, 0, 0.5) { Strikes = Instruments.Pad, Hand = Hands.Close(55), Release = 1.6 };
    public static readonly Musician Bass = new(1, 0, 0.15) { Strikes = Instruments.Bass, Hand = Hands.Bass, Release = 0.3 };
    public static readonly Musician Broom = new(0.5, 0.2, 0.4) { Strikes = Drums.Brush, Takes = 4 }, Heart = new(0.3, 0, 0.1) { Strikes = Drums.Kick };

    /// <summary>
    /// The volume applies to Right alone. With 0.9 the piano gets 0.9, but the clarinet and the
    /// solo guitar keep their usual volume and the cello its 0.8.
    /// </summary>
    public static Part Played(string tune, double volume = 1) => Right.Plays(tune, volume).Or(Clarinet.Plays(tune), Solo.Plays(tune), Cello.Plays(tune, 0.8));
    /// <summary>
    /// Cello has 0.8 and Flute 1.4 wherever these helpers name them. Right and Solo are in all
    /// three lists, so each kind of tune can come to the piano or the guitar.
    /// </summary>
    public static Part Bowed(string tune) => Cello.Plays(tune, 0.8).Or(Right.Plays(tune), Flute.Plays(tune, 1.4), Solo.Plays(tune));
    public static Part Blown(string tune) => Clarinet.Plays(tune).Or(Solo.Plays(tune), Right.Plays(tune), Flute.Plays(tune, 1.4));
}
