using static Content.Sounds.Chance;

namespace Content.Sounds;

/// <summary>What recipes start from. Visible by name everywhere, so that a recipe reads like a list of ingredients.</summary>
public static class Sources
{
    private const double HighestHeard = 20_000; // hertz

    public static Sound Noise(double seconds)
    {
        var sound = Sound.Silence(seconds);
        Chance.Fill(sound.Samples);
        return sound;
    }

    /// <summary>A steady or gliding tone; the harmonics are the volumes of 1, 2, 3... times the pitch, a plain sine if none are given.</summary>
    public static Sound Tone(Contour hertz, double seconds, params ReadOnlySpan<double> harmonics)
    {
        var sound = Sound.Silence(seconds);
        Span<float> volumes = stackalloc float[Math.Max(harmonics.Length, 1)];
        volumes[0] = 1;
        for (var i = 0; i < harmonics.Length; i++) volumes[i] = (float)harmonics[i];
        double phase = 0;
        for (var start = 0; start < sound.Samples.Length; start += Sound.Step)
        {
            var pitch = hertz.At((double)start / Sound.Rate);
            var turn = Math.Tau * pitch / Sound.Rate;
            var audible = Math.Min(volumes.Length, (int)(HighestHeard / pitch));
            var (sin, cos) = ((float)Math.Sin(phase), (float)Math.Cos(phase));
            var (turnSin, turnCos) = ((float)Math.Sin(turn), (float)Math.Cos(turn));
            foreach (ref var sample in sound.Samples.AsSpan(start, Math.Min(Sound.Step, sound.Samples.Length - start)))
            {
                float before = 0, now = sin, sum = 0; // sin(nx) from sin((n-1)x) and sin((n-2)x)
                for (var n = 0; n < audible; n++)
                {
                    sum += now * volumes[n];
                    (before, now) = (now, 2 * cos * now - before);
                }
                sample = sum;
                (sin, cos) = (sin * turnCos + cos * turnSin, cos * turnCos - sin * turnSin);
            }
            phase = (phase + turn * Sound.Step) % Math.Tau;
        }
        return sound;
    }

    /// <summary>A rich tone like that of a throat, a reed or a bow; the higher the slope, the softer.</summary>
    public static Sound Buzz(Contour hertz, double seconds, double slope = 1, int harmonics = 32)
    {
        Span<double> volumes = stackalloc double[harmonics];
        for (var n = 0; n < harmonics; n++) volumes[n] = Math.Pow(n + 1, -slope);
        return Tone(hertz, seconds, volumes);
    }

    /// <summary>Several sounds, each at its own moment.</summary>
    public static Sound Together(params ReadOnlySpan<(double At, Sound Sound)> sounds)
    {
        var end = 0.0;
        foreach (var (at, sound) in sounds) end = Math.Max(end, at + sound.Seconds + 0.001);
        var all = Sound.Silence(end);
        foreach (var (at, sound) in sounds) all.Add(sound, at);
        return all;
    }

    /// <summary>Many small sounds at random moments; the recipe of one is given its moment, from 0 at the start to 1 at the end.</summary>
    public static Sound Scatter(double seconds, int count, Func<double, Sound> grain)
    {
        var grains = new (double, Sound)[count];
        foreach (ref var one in grains.AsSpan())
        {
            var moment = Between(0, 1);
            one = (moment * seconds, grain(moment));
        }
        return Together(grains);
    }

    /// <summary>One thing again and again, never quite alike, as a loop.</summary>
    public static Sound Repeat(double every, int times, Func<Sound> once) =>
        Together([.. Enumerable.Range(0, times).Select(i => (i * every + Between(0, every * 0.05), once() * Near(1, 0.15)))]).Wrap(every * times);
}
