namespace Content.Sounds;

/// <summary>A note as it sounds once it is struck.</summary>
public delegate Sound Touch(double hertz, double strength, double seconds);

/// <summary>Someone with an instrument, and where they sit.</summary>
/// <param name="Volume">Found by measuring: a tune is 4 to 5 decibels below the whole, chords and bass 7 to 9, drums 14 to 22.</param>
/// <param name="Place">From -1, left, to 1, right.</param>
/// <param name="Room">How much of the room is heard.</param>
public sealed record Musician(double Volume, double Place, double Room)
{
    public Touch? Strikes { get; init; }
    public Timbre? Sings { get; init; }
    public Func<Chord, Grip> Hand { get; init; } = Hands.Close(60);

    /// <summary>So much higher, or lower, than the tune is written.</summary>
    public int Octave { get; init; }

    /// <summary>Seconds until a note is silent after it has been let go.</summary>
    public double Release { get; init; } = 0.12;

    /// <summary>How far the land must have woken up before they come.</summary>
    public float Joins { get; init; }

    /// <summary>So many versions of each note, for sounds that come again and again.</summary>
    public int Takes { get; init; } = 1;

    public Part Plays(string pattern, double volume = 1) => new(this, pattern, volume);
}

public sealed record Part(Musician Musician, string Pattern, double Volume)
{
    /// <summary>Itself, and who else takes its turn.</summary>
    public Part[] Choice { get => field ?? [this]; private init; }

    /// <summary>Whenever the piece returns, another of them plays.</summary>
    public Part Or(params Part[] others) => this with { Choice = [this, .. others] };
}

/// <summary>One note: when and how long in steps, its pitch, its strength, and which voice or string it sounds on.</summary>
public readonly record struct Note(double Start, double Length, int Pitch, double Strength, int Voice);
