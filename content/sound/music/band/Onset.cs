namespace Content.Sounds;

/// <summary>A note at its moment, in samples from the start of its verse.</summary>
/// <param name="Sample">Its place on the shelf, if it is struck.</param>
internal readonly record struct Onset(int At, int Length, int Pitch, float Strength, int Sample);

/// <summary>How loud a musician is for the left ear, the right ear and the room.</summary>
internal readonly record struct Seat(float Left, float Right, float Room)
{
    public static Seat Of(Musician musician)
    {
        var angle = (1 + musician.Place) * Math.PI / 4;
        return new((float)(musician.Volume * Math.Cos(angle)), (float)(musician.Volume * Math.Sin(angle)), (float)(musician.Volume * musician.Room));
    }
}

/// <summary>What one musician has to do in a verse.</summary>
internal sealed record Line(Musician Musician, Onset[] Onsets)
{
    public Seat Seat { get; } = Seat.Of(Musician);
}

/// <param name="Length">In samples.</param>
/// <param name="Lines">For each part those who can play it, of whom one does.</param>
internal sealed record Verse(int Length, Line[][] Lines);
