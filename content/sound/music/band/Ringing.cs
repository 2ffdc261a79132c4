/*
 * Plays one shelf note into the bus block by block, with _at as its place in the sample: negative
 * while it waits, moved on by each Play until IsOver lets Band drop it.
 */
namespace Content.Sounds;

/// <summary>A struck note that is still heard.</summary>
internal struct Ringing(Line line, Sample sample, Onset onset, int wait)
{
    /// <summary>
    /// The release is at least 1 sample because Play divides by it.
    /// </summary>
    private readonly int _held = onset.Length, _release = Math.Max((int)(line.Musician.Release * Sound.Rate), 1);
    private int _at = -wait;

    public readonly bool IsOver => _at >= Math.Min(sample.Length, _held + _release);

    public void Play(Bus bus)
    {
        Span<float> room = stackalloc float[Mixer.Block];
        var from = Math.Max(_at, 0);
        // A note at -100 starts 100 samples into the block, from its own sample 0.
        var start = from - _at;
        var end = Math.Min(Math.Min(sample.Length, _held + _release), _at + bus.Length);
        _at += bus.Length;
        if (end <= from) return;
        var played = room[..(end - from)];
        sample.Play(from, played, onset.Strength);
        for (var i = Math.Max(_held - from, 0); i < played.Length; i++) played[i] *= Smooth.Step(1 - (float)(from + i - _held) / _release);
        bus.Add(played, start, line.Seat);
    }
}
