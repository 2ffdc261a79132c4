namespace Content.Sounds;

/// <summary>
/// How loud a long stretch of stereo is for somebody who listens to all of it, as broadcasters measure it: deep tones count less,
/// and pauses do not count at all.
/// </summary>
public sealed class LoudnessMeter
{
    private const double Offset = -0.691, Silence = -70, Pause = -10; // decibels; a pause lies so far below the rest
    private const int Tenth = SoundClip.Rate / 10, Window = 4; // tenths of a second

    private readonly List<double> _energy = [];
    private readonly Ear _left = new(), _right = new();
    private double _sum;
    private float _peak;
    private int _inTenth, _blocks, _limited;

    /// <summary>The highest sample, in decibels below full scale.</summary>
    public double Peak => 20 * Math.Log10(_peak + 1e-9);

    /// <summary>In how many of a hundred blocks the limiter had to work.</summary>
    public double Limited => 100.0 * _limited / Math.Max(_blocks, 1);

    public double Loudness
    {
        get
        {
            var all = Enumerable.Range(0, Math.Max(_energy.Count - Window + 1, 0)).Select(i => _energy.GetRange(i, Window).Average()).ToArray();
            var heard = Array.FindAll(all, energy => Decibels(energy) > Silence);
            if (heard.Length == 0) return Silence;
            var least = Decibels(heard.Average()) + Pause;
            return Decibels(heard.Where(energy => Decibels(energy) > least).Average());
        }
    }

    public void Add(ReadOnlySpan<float> stereo)
    {
        var loudest = 0f;
        for (var i = 0; i < stereo.Length; i += 2)
        {
            loudest = MathF.Max(loudest, MathF.Max(MathF.Abs(stereo[i]), MathF.Abs(stereo[i + 1])));
            _sum += _left.Energy(stereo[i]) + _right.Energy(stereo[i + 1]);
            if (++_inTenth < Tenth) continue;
            _energy.Add(_sum / Tenth);
            _sum = 0;
            _inTenth = 0;
        }
        _peak = MathF.Max(_peak, loudest);
        _blocks++;
        if (loudest > Mixer.Calm) _limited++;
    }

    private static double Decibels(double energy) => Offset + 10 * Math.Log10(energy + 1e-12);

    /// <summary>A head in the way of high tones, then an ear that is dull for deep ones.</summary>
    private sealed class Ear
    {
        private double _a1, _a2, _b1, _b2;

        public double Energy(double sample)
        {
            var head = 1.53512485958697 * sample + _a1;
            _a1 = -2.69169618940638 * sample + 1.69065929318241 * head + _a2;
            _a2 = 1.19839281085285 * sample - 0.73248077421585 * head;
            var heard = head + _b1;
            _b1 = -2 * head + 1.99004745483398 * heard + _b2;
            _b2 = head - 0.99007225036621 * heard;
            return heard * heard;
        }
    }
}
