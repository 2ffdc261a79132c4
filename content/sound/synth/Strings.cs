namespace Content.Sounds;

/// <summary>A plucked string: a short push runs round a delay line as long as one swing and is softened at every turn.</summary>
public static class Strings
{
    /// <param name="ring">Seconds until the string is a thousandth as loud.</param>
    /// <param name="brightness">The highest frequency in hertz that the finger brings out.</param>
    /// <param name="softening">How much of its high part the string loses at every swing, from 0 to 0.5.</param>
    /// <param name="place">Where the finger is, as a part of the string.</param>
    public static Sound Pluck(double hertz, double seconds, double ring, double brightness, double softening = 0.4, double place = 0.18)
    {
        var sound = Sound.Silence(seconds);
        var samples = sound.Samples;
        var swing = Sound.Rate / hertz - softening;       // the softening itself delays by its own amount
        var length = (int)(swing - 0.3);
        var rest = (float)((1 - (swing - length)) / (1 + (swing - length)));
        var keep = (float)Math.Pow(0.001, 1 / (hertz * ring));
        var (near, far) = (keep * (float)(1 - softening), keep * (float)softening);

        var line = new float[length];
        Push(line, brightness, (int)(place * length));
        float last = 0, lastIn = 0, lastOut = 0;
        for (int i = 0, at = 0; i < samples.Length; i++)
        {
            var now = line[at];
            var soft = near * now + far * last;
            last = now;
            lastOut = rest * (soft - lastOut) + lastIn;  // an all-pass filter for the part of a sample
            lastIn = soft;
            line[at] = lastOut;
            samples[i] = now;
            if (++at == length) at = 0;
        }
        return sound;
    }

    /// <summary>A rounded push with a little roughness of the skin, and its mirror image from the near end of the string.</summary>
    private static void Push(float[] line, double brightness, int place)
    {
        var width = Math.Clamp((int)(Sound.Rate / brightness), 2, line.Length);
        var push = new Sound(line.Length);
        Chance.Fill(push.Samples);
        push.LowPass(brightness);
        for (var i = 0; i < line.Length; i++) push.Samples[i] = push.Samples[i] * 0.12f + (i < width ? 0.5f - 0.5f * MathF.Cos(MathF.Tau * i / width) : 0);
        for (var i = 0; i < line.Length; i++) line[i] = push.Samples[i] - push.Samples[(i + line.Length - place) % line.Length];
    }
}
