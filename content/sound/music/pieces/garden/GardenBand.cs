/*
 * Sets up the players shared by the garden pieces and three helpers that voice a tune. Pieces
 * import the class statically and call Plays on a player directly, or pass a note string to Blown,
 * Tapped or Fluted, which write the same tune for several players and join the versions with Or.
 * The players are static and read-only, so a change to one reaches each garden piece that uses it.
 */
namespace Content.Sounds;

/// <summary>Light feet on gravel. The bells and the drums come when the beds are in order.</summary>
public static class GardenBand
{
    public static readonly Musician Clarinet = new(0.15, 0.12, 0.35) { Sings = Instruments.Clarinet, Release = 0.05 };
    public static readonly Musician Flute = new(0.1, -0.2, 0.5) { Sings = Instruments.Flute, Release = 0.08, Joins = 0.2f };
    public static readonly Musician Marimba = new(0.36, -0.35, 0.35) { Strikes = Instruments.Marimba, Release = 0.3, Hand = Hands.Close(60) };
    public static readonly Musician Bells = new(0.12, 0.4, 0.5) { Strikes = Instruments.Celesta, Hand = Hands.Close(76), Release = 0.5, Joins = 0.1f };
    public static readonly Musician Harp = new(0.75, -0.1, 0.5) { Strikes = Instruments.Guitar, Hand = Hands.Close(60), Release = 0.5 };
    public static readonly Musician Pizzicato = new(1.05, 0.3, 0.3) { Strikes = Instruments.Pizzicato, Hand = Hands.Close(55) };
    public static readonly Musician Bass = new(1.5, 0, 0.15) { Strikes = Instruments.Bass, Hand = Hands.Bass, Release = 0.1 };
    public static readonly Musician Block = new(0.32, -0.5, 0.3) { Strikes = Drums.Block, Joins = 0.15f };
    public static readonly Musician Broom = new(0.48, 0.1, 0.2) { Strikes = Drums.Brush, Takes = 4, Joins = 0.05f };
    public static readonly Musician Triangle = new(0.046, 0.55, 0.4) { Strikes = Drums.Triangle, Release = 0.6, Joins = 0.3f };

    public static Part Blown(string tune) => Clarinet.Plays(tune).Or(Marimba.Plays(tune), Flute.Plays(tune), Bells.Plays(tune, 1.5));
    /// <summary>
    /// Has no Bells version, so a piece can double the tune with Bells.Plays beside it without the
    /// bells being given both lines.
    /// </summary>
    public static Part Tapped(string tune) => Marimba.Plays(tune).Or(Flute.Plays(tune), Clarinet.Plays(tune));
    public static Part Fluted(string tune) => Flute.Plays(tune).Or(Clarinet.Plays(tune), Bells.Plays(tune, 1.5), Marimba.Plays(tune));
}
