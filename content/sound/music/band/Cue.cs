namespace Content.Sounds;

/// <summary>A note at its moment, in samples from the start of its verse.</summary>
/// <param name="Sample">Its place on the shelf, if it is struck.</param>
internal readonly record struct Cue(int At, int Length, int Pitch, float Strength, int Sample);

/// <summary>How loud a player is for the left ear, the right ear and the room.</summary>
internal readonly record struct Seat(float Left, float Right, float Room)
{
    public static Seat Of(Player player)
    {
        var angle = (1 + player.Place) * Math.PI / 4;
        return new((float)(player.Volume * Math.Cos(angle)), (float)(player.Volume * Math.Sin(angle)), (float)(player.Volume * player.Room));
    }
}

/// <summary>What one player has to do in a verse.</summary>
internal sealed record Line(Player Player, Cue[] Cues)
{
    public Seat Seat { get; } = Seat.Of(Player);
}

/// <param name="Length">In samples.</param>
/// <param name="Lines">For each part those who can play it, of whom one does.</param>
internal sealed record Verse(int Length, Line[][] Lines);
