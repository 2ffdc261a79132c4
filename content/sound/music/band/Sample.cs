using System.Runtime.InteropServices;

namespace Content.Sounds;

/// <summary>
/// One note of a plucked or struck instrument, which a band plays again and again. Soft notes change slowly, so that every second or
/// fourth value is enough to draw their curve.
/// </summary>
internal sealed class Sample
{
    private const int Before = 1, After = 3, Sparsest = 4;
    private const double Loss = 1e-5; // of the energy, which is 50 decibels below the note

    private static readonly float[][] Weights = [.. Enumerable.Range(0, Sparsest).Select(phase => Between((float)phase / Sparsest))];

    private readonly float _scale;
    private readonly int _every;
    private readonly short[] _kept;

    private Sample(float scale, int every, short[] kept)
    {
        _scale = scale;
        _every = every;
        _kept = kept;
    }

    public int Length => (_kept.Length - Before - After) * _every;
    public int Bytes => _kept.Length * sizeof(short);

    public static Sample Of(Sound sound)
    {
        var energy = 0.0;
        foreach (var sample in sound.Samples) energy += sample * sample;
        for (var every = Sparsest; every > 1; every /= 2)
            if (Thinned(sound, every) is var thinned && thinned.Missed(sound) < energy * Loss) return thinned;
        return Thinned(sound, 1);
    }

    public static Sample Read(BinaryReader reader)
    {
        var scale = reader.ReadSingle();
        var every = reader.ReadInt32();
        var kept = new short[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(kept.AsSpan()));
        return new(scale, every, kept);
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write(_scale);
        writer.Write(_every);
        writer.Write(_kept.Length);
        writer.Write(MemoryMarshal.AsBytes(_kept.AsSpan()));
    }

    /// <summary>Gives the samples from a point on.</summary>
    public void Play(int from, Span<float> played, float volume)
    {
        volume *= _scale;
        if (_every == 1)
        {
            var kept = _kept.AsSpan(Before + from, played.Length);
            for (var i = 0; i < kept.Length; i++) played[i] = kept[i] * volume;
            return;
        }
        for (var i = 0; i < played.Length; i++)
        {
            var near = _kept.AsSpan((from + i) / _every, 4);
            var weights = Weights[(from + i) % _every * (Sparsest / _every)];
            played[i] = (near[0] * weights[0] + near[1] * weights[1] + near[2] * weights[2] + near[3] * weights[3]) * volume;
        }
    }

    private static Sample Thinned(Sound sound, int every)
    {
        var peak = 1e-6f;
        foreach (var sample in sound.Samples) peak = MathF.Max(peak, MathF.Abs(sample));
        var kept = new short[Before + (sound.Samples.Length + every - 1) / every + After];
        for (var i = 0; i * every < sound.Samples.Length; i++) kept[Before + i] = (short)MathF.Round(sound.Samples[i * every] / peak * short.MaxValue);
        return new(peak / short.MaxValue, every, kept);
    }

    private double Missed(Sound sound)
    {
        var played = new float[sound.Samples.Length];
        Play(0, played, 1);
        var missed = 0.0;
        for (var i = 0; i < played.Length; i++) missed += (played[i] - sound.Samples[i]) * (played[i] - sound.Samples[i]);
        return missed;
    }

    /// <summary>How much each of four neighbours counts at a point between the middle two, for a smooth curve through all.</summary>
    private static float[] Between(float t) =>
        [((2 - t) * t - 1) * t / 2, (3 * t - 5) * t * t / 2 + 1, ((4 - 3 * t) * t + 1) * t / 2, (t - 1) * t * t / 2];
}
