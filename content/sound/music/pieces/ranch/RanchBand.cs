/*
 * Sets up the players that the ranch songs share, and the ways a tune is handed among them. The
 * songs import these names with using static and call Plays on a player, or one of the four
 * helpers when the tune may go to somebody else. Joins grows down the list from 0.04 for the
 * whistle to 0.6 for the fiddle, while Guitar, Solo and Singing leave it unset. The fields are
 * read-only and shared by all the songs, so a change to one player is heard in each song that uses
 * it.
 */
namespace Content.Sounds;

/// <summary>Who plays at the ranch. A single guitar begins; the others come as the land wakes up.</summary>
public static class RanchBand
{
    /// <summary>
    /// Must stay above Other, which copies it: static fields are set in the order they are written,
    /// and a copy made earlier would find nothing here yet.
    /// </summary>
    public static readonly Musician Guitar = new(0.7, -0.3, 0.25) { Strikes = Instruments.Guitar, Hand = Hands.Guitar, Takes = 2 };
    public static readonly Musician Solo = new(0.85, 0.25, 0.35) { Strikes = Instruments.Guitar };

    /// <summary>Takes the tunes of the higher instruments, with soft fingers.</summary>
    public static readonly Musician Singing = Solo with { Octave = -1, Volume = 2.1 };

    public static readonly Musician Whistle = new(0.12, 0.08, 0.5) { Sings = Instruments.Whistle, Release = 0.08, Joins = 0.04f };
    public static readonly Musician Bass = new(1.15, 0, 0.08) { Strikes = Instruments.Bass, Hand = Hands.Bass, Joins = 0.08f };
    public static readonly Musician Harmonica = new(0.12, 0.2, 0.45) { Sings = Instruments.Harmonica, Release = 0.08, Joins = 0.12f };
    public static readonly Musician Shaker = new(0.15, -0.45, 0.1) { Strikes = Drums.Shaker, Takes = 4, Joins = 0.16f };
    /// <summary>
    /// A second guitar that keeps the sound and the Hand of Guitar but has its own place, volume
    /// and Takes. That lets both play at once, with the same strokes or with different ones.
    /// </summary>
    public static readonly Musician Other = Guitar with { Place = 0.6, Volume = 0.45, Takes = 1, Joins = 0.2f };
    public static readonly Musician Kick = new(0.36, 0, 0.05) { Strikes = Drums.Kick, Joins = 0.25f };
    public static readonly Musician Ukulele = new(0.65, 0.45, 0.25) { Strikes = Instruments.Ukulele, Release = 0.06, Joins = 0.3f };
    public static readonly Musician Clarinet = new(0.12, -0.15, 0.4) { Sings = Instruments.Clarinet, Release = 0.06, Joins = 0.38f };
    public static readonly Musician Snap = new(0.95, 0.15, 0.3) { Strikes = Drums.Snap, Takes = 4, Joins = 0.45f };
    /// <summary>
    /// Has the same instrument as Whistle but is a player of its own, so a second voice can go
    /// along with a whistled tune.
    /// </summary>
    public static readonly Musician Friend = new(0.065, -0.3, 0.5) { Sings = Instruments.Whistle, Release = 0.08, Joins = 0.52f };
    public static readonly Musician Fiddle = new(0.15, 0.3, 0.45) { Sings = Instruments.Fiddle, Release = 0.1, Joins = 0.6f };

    /// <summary>The tune goes from one to the next; a guitar always knows it.</summary>
    public static Part Whistled(string tune) => Whistle.Plays(tune).Or(Fiddle.Plays(tune), Singing.Plays(tune, 0.5), Harmonica.Plays(tune), Clarinet.Plays(tune));
    /// <summary>
    /// The four helpers name the same five players and differ in who comes first and in what order
    /// the others follow. Singing gets 0.5 in each of them, to go with its own high Volume. A new
    /// player has to be added to all four to be heard in every kind of tune.
    /// </summary>
    public static Part Blown(string tune) => Harmonica.Plays(tune).Or(Clarinet.Plays(tune), Whistle.Plays(tune), Singing.Plays(tune, 0.5), Fiddle.Plays(tune));
    public static Part Bowed(string tune) => Fiddle.Plays(tune).Or(Whistle.Plays(tune), Harmonica.Plays(tune), Clarinet.Plays(tune), Singing.Plays(tune, 0.5));
    public static Part Picked(string tune) => Singing.Plays(tune, 0.5).Or(Whistle.Plays(tune), Clarinet.Plays(tune), Fiddle.Plays(tune), Harmonica.Plays(tune));
}
