/*
 * Sets up the players for the party pieces and two helpers, Led and Followed, that hand one tune
 * to the same three players in a different order. Pieces import the class statically, so bare
 * names such as Clarinet and Bass mean the players here, whose settings differ from those of the
 * garden band.
 */
namespace Content.Sounds;

/// <summary>Everybody who has an instrument and is not dancing.</summary>
public static class PartyBand
{
    public static readonly Musician Whistle = new(0.12, 0.1, 0.4) { Sings = Instruments.Whistle, Release = 0.06 };
    public static readonly Musician Clarinet = new(0.13, -0.25, 0.35) { Sings = Instruments.Clarinet, Release = 0.05 };
    public static readonly Musician Fiddle = new(0.16, 0.3, 0.4) { Sings = Instruments.Fiddle, Release = 0.06 };
    public static readonly Musician Bells = new(0.09, 0.45, 0.5) { Strikes = Instruments.Celesta, Release = 0.4 };
    public static readonly Musician Guitar = new(0.7, -0.35, 0.25) { Strikes = Instruments.Guitar, Hand = Hands.Guitar, Takes = 2 };
    public static readonly Musician Ukulele = new(0.6, 0.45, 0.25) { Strikes = Instruments.Ukulele, Release = 0.06 };
    public static readonly Musician Bass = new(1.2, 0, 0.08) { Strikes = Instruments.Bass, Hand = Hands.Bass };
    /// <summary>
    /// Claps is a second field of this declaration and shares its modifiers and type.
    /// </summary>
    public static readonly Musician Drum = new(0.5, 0, 0.1) { Strikes = Drums.Kick }, Claps = new(0.95, 0.2, 0.4) { Strikes = Drums.Snap, Takes = 4 };
    public static readonly Musician Shaker = new(0.14, -0.45, 0.1) { Strikes = Drums.Shaker, Takes = 4 };

    public static Part Led(string tune) => Whistle.Plays(tune).Or(Fiddle.Plays(tune), Clarinet.Plays(tune));
    public static Part Followed(string tune) => Fiddle.Plays(tune).Or(Clarinet.Plays(tune), Whistle.Plays(tune));
}
