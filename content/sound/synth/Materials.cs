namespace Content.Sounds;

/// <summary>One way in which a struck thing rings: how high above its pitch, how loud, how many seconds.</summary>
public readonly record struct Mode(double Ratio, double Volume, double Ring);

/// <summary>Struck things. Each is the sum of a few fading tones; their ratios tell wood from metal, glass and stone.</summary>
public static class Materials
{
    public static readonly Mode[] Timber = [new(1, 1, 0.11), new(1.58, 0.7, 0.08), new(2.41, 0.5, 0.06), new(3.77, 0.35, 0.04), new(5.9, 0.2, 0.025)];
    public static readonly Mode[] Plank = [new(1, 1, 0.16), new(2.32, 0.5, 0.09), new(4.25, 0.35, 0.06), new(6.63, 0.2, 0.035)];
    public static readonly Mode[] Rock = [new(1, 1, 0.06), new(1.37, 0.8, 0.05), new(1.93, 0.7, 0.045), new(2.71, 0.4, 0.03), new(3.6, 0.25, 0.02)];
    public static readonly Mode[] Marimba = [new(1, 1, 0.9), new(3.98, 0.22, 0.22), new(9.9, 0.08, 0.06)];
    public static readonly Mode[] Kalimba = [new(1, 1, 1.9), new(2.02, 0.12, 0.8), new(5.9, 0.14, 0.16), new(11.2, 0.05, 0.05)];
    public static readonly Mode[] Chime = [new(1, 1, 1.6), new(2.76, 0.3, 0.8), new(5.4, 0.12, 0.35), new(8.93, 0.05, 0.15)];
    public static readonly Mode[] Coin = [new(1, 1, 0.5), new(1.47, 0.55, 0.42), new(2.09, 0.5, 0.3), new(2.56, 0.3, 0.22)];
    public static readonly Mode[] Glass = [new(1, 1, 0.9), new(2.3, 0.4, 0.5), new(4.2, 0.25, 0.3), new(6.5, 0.1, 0.15)];
    public static readonly Mode[] Iron = [new(1, 1, 0.3), new(1.52, 0.6, 0.25), new(2.83, 0.5, 0.18), new(4.1, 0.3, 0.1)];

    /// <summary>A thing struck by something soft (hardness near 0) or hard (near 1).</summary>
    public static Sound Struck(this Mode[] thing, double hertz, double hardness = 0.5, double ring = 1)
    {
        var seconds = thing.Max(mode => mode.Ring) * ring;
        var sound = Sound.Silence(seconds);
        foreach (var mode in thing)
        {
            var pitch = hertz * mode.Ratio;
            if (pitch > 18000) continue;
            var volume = mode.Volume * Math.Pow(hardness, Math.Log2(mode.Ratio) * 0.5);
            var turn = Math.Tau * pitch / Sound.Rate;
            var keep = Math.Pow(0.001, 1 / (mode.Ring * ring * Sound.Rate));
            var again = 2 * keep * Math.Cos(turn);
            var back = keep * keep;
            double before = 0, now = volume * Math.Sin(turn);
            foreach (ref var sample in sound.Samples.AsSpan(0, (int)(mode.Ring * ring * Sound.Rate)))
            {
                sample += (float)now;
                (before, now) = (now, again * now - back * before);
            }
        }
        return sound.Fade(0.001, seconds * 0.2);
    }
}
