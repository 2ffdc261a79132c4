namespace Content.Sounds;

/// <summary>How loud the ear finds a sound: deep tones count less, high ones a little more.</summary>
public static class Loudness
{
    /// <summary>The loudest stretch of the given length, in decibels below full scale.</summary>
    public static double Of(double window, params ReadOnlySpan<float[]> channels)
    {
        var length = (int)(window * Sound.Rate);
        var energy = new double[channels[0].Length / (length / 4) + 1];
        foreach (var channel in channels)
        {
            var heard = new Sound(channel.Length);
            channel.CopyTo(heard.Samples, 0);
            heard.HighPass(38, 0.5);
            var high = (heard * 1).HighPass(1680, 0.7);
            heard.Add(high, 0, 0.58);
            for (var i = 0; i < heard.Samples.Length; i++) energy[i / (length / 4)] += heard.Samples[i] * heard.Samples[i];
        }
        double loudest = 0;
        for (var i = 0; i < energy.Length; i++) loudest = Math.Max(loudest, energy[i] + At(i + 1) + At(i + 2) + At(i + 3));
        return 10 * Math.Log10(loudest / length + 1e-12);

        double At(int i) => i < energy.Length ? energy[i] : 0;
    }
}
