using System.Runtime.Intrinsics;

namespace Content.Sounds;

/// <summary>Filters that take parts of the spectrum away or bring them out.</summary>
public static class Filters
{
    extension(Sound sound)
    {
        public Sound LowPass(Contour hertz, double sharpness = 0.7) => Run(sound, itself: 0, (hertz, sharpness, Band: 0, Low: 1));
        public Sound HighPass(Contour hertz, double sharpness = 0.7) => Run(sound, itself: 1, (hertz, sharpness, Band: -1, Low: -1));
        public Sound BandPass(Contour hertz, double sharpness = 1) => Run(sound, itself: 0, (hertz, sharpness, Band: 1, Low: 0));

        /// <summary>The bodies and mouths of things: some of the sound itself, and up to four peaks that ring along with it.</summary>
        public Sound Through(double itself, params ReadOnlySpan<(Contour Hertz, double Sharpness, double Volume)> peaks)
        {
            var filters = new (Contour, double, double, double)[peaks.Length];
            for (var i = 0; i < peaks.Length; i++) filters[i] = (peaks[i].Hertz, peaks[i].Sharpness, peaks[i].Volume, 0);
            return Run(sound, itself, filters);
        }
    }

    /// <summary>Up to four state-variable filters side by side; the result mixes the sound itself and the band and the low end of each.</summary>
    private static Sound Run(Sound sound, double itself, params ReadOnlySpan<(Contour Hertz, double Sharpness, double Band, double Low)> filters)
    {
        Span<float> bands = stackalloc float[4], lows = stackalloc float[4], dampings = [1, 1, 1, 1], tunings = stackalloc float[4];
        var steady = true;
        for (var i = 0; i < filters.Length; i++)
        {
            dampings[i] = (float)(1 / filters[i].Sharpness);
            bands[i] = (float)filters[i].Band * dampings[i];
            lows[i] = (float)filters[i].Low;
            steady &= filters[i].Hertz.Steady;
        }
        Vector128<float> band = Vector128.Create<float>(bands), low = Vector128.Create<float>(lows), damping = Vector128.Create<float>(dampings);
        Vector128<float> first = default, second = default; // what the two integrators hold
        Vector128<float> a1 = default, a2 = default, a3 = default; // their gains, which follow the tuning
        var direct = (float)itself;
        var samples = sound.Samples;

        for (var start = 0; start < samples.Length; start += Sound.Step)
        {
            if (start == 0 || !steady)
            {
                for (var i = 0; i < filters.Length; i++)
                    tunings[i] = Tuning(filters[i].Hertz.At((double)start / Sound.Rate));
                var tuning = Vector128.Create<float>(tunings);
                a1 = Vector128<float>.One / (Vector128<float>.One + tuning * (tuning + damping));
                a2 = tuning * a1;
                a3 = tuning * a2;
            }
            foreach (ref var sample in samples.AsSpan(start, Math.Min(Sound.Step, samples.Length - start)))
            {
                var rest = Vector128.Create(sample) - second;
                var middle = a1 * first + a2 * rest;
                var bottom = second + a2 * first + a3 * rest;
                first = middle + middle - first;
                second = bottom + bottom - second;
                sample = direct * sample + Vector128.Sum(band * middle + low * bottom);
            }
        }
        return sound;
    }

    /// <summary>Kept above nothing and below half the rate, where the tangent has no end.</summary>
    private static float Tuning(double hertz) => MathF.Tan(MathF.PI * (float)Math.Clamp(hertz / Sound.Rate, 0.0002, 0.49));
}
