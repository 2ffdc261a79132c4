namespace Content.Sounds;

/// <summary>Where the musicians come together for one block: both ears, and what goes into the room.</summary>
internal sealed class Bus
{
    private const float Answer = 0.35f; // of the room

    private readonly float[] _left = new float[Mixer.Block], _right = new float[Mixer.Block], _room = new float[Mixer.Block];

    public int Length { get; private set; }

    public void Clear(int length)
    {
        Length = length;
        Array.Clear(_left);
        Array.Clear(_right);
        Array.Clear(_room);
    }

    public void Add(ReadOnlySpan<float> played, int at, Seat seat)
    {
        var left = _left.AsSpan(at, played.Length);
        var right = _right.AsSpan(at, played.Length);
        var room = _room.AsSpan(at, played.Length);
        for (var i = 0; i < played.Length; i++)
        {
            left[i] += played[i] * seat.Left;
            right[i] += played[i] * seat.Right;
            room[i] += played[i] * seat.Room;
        }
    }

    /// <summary>What is heard of it, with the room's answer.</summary>
    public void Pour(Span<float> stereo, Reverb reverb)
    {
        for (var i = 0; i < Length; i++)
        {
            var (left, right) = reverb.Next(_room[i]);
            stereo[2 * i] = _left[i] + left * Answer;
            stereo[2 * i + 1] = _right[i] + right * Answer;
        }
    }
}
