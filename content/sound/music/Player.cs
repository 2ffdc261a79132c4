namespace Content.Sounds;

/// <summary>A note as it sounds once it is struck.</summary>
public delegate Sound Touch(double hertz, double strength, double seconds);

/// <summary>A whole phrase in one breath.</summary>
public delegate Sound Breath(Curve hertz, Curve volume, double seconds);

/// <summary>Someone with an instrument, and where they sit.</summary>
/// <param name="Volume">Found by measuring: a tune is 4 to 5 decibels below the whole, chords and bass 7 to 9, drums 14 to 22.</param>
/// <param name="Place">From -1, left, to 1, right.</param>
/// <param name="Room">How much of the room is heard.</param>
public sealed record Player(double Volume, double Place, double Room)
{
    public Touch? Strikes { get; init; }
    public Breath? Sings { get; init; }
    public Func<Chord, Grip> Hand { get; init; } = Hands.Close(60);

    /// <summary>Seconds until a note is silent after it has been let go.</summary>
    public double Release { get; init; } = 0.12;

    /// <summary>Whether notes sound as long as they are held, instead of fading by themselves.</summary>
    public bool Holds { get; init; }

    /// <summary>So many versions of each note, for sounds that come again and again.</summary>
    public int Takes { get; init; } = 1;

    public Part Plays(string pattern, double volume = 1) => new(this, pattern, volume);
}

public readonly record struct Part(Player Player, string Pattern, double Volume);

/// <summary>One note: when and how long in steps, its pitch, its strength, and which voice or string it sounds on.</summary>
public readonly record struct Note(double Start, double Length, int Pitch, double Strength, int Voice);
