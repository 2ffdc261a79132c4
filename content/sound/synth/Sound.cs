using System.Runtime.InteropServices;

namespace Content.Sounds;

/// <summary>
/// A stretch of mono sound in the making. Operations in a chain work on its own samples and return it;
/// <c>+</c>, <c>*</c> and <see cref="After"/> give a new sound.
/// </summary>
public sealed class Sound(int length)
{
    public const int Rate = SoundClip.Rate;
    public const int Step = 16; // samples between two readings of a curve

    public float[] Samples { get; } = new float[length];
    public double Seconds => (double)Samples.Length / Rate;

    public static Sound Silence(double seconds) => new((int)(seconds * Rate));

    public static Sound operator +(Sound a, Sound b)
    {
        var sum = new Sound(Math.Max(a.Samples.Length, b.Samples.Length));
        a.Samples.CopyTo(sum.Samples, 0);
        return sum.Add(b);
    }

    public static Sound operator *(Sound sound, double volume) => new Sound(sound.Samples.Length).Add(sound, 0, volume);

    /// <summary>This sound, that many seconds later.</summary>
    public Sound After(double seconds) => Silence(seconds + Seconds).Add(this, seconds);

    /// <summary>Mixes another sound in, as far as there is room for it.</summary>
    public Sound Add(Sound other, double at = 0, double volume = 1)
    {
        var start = (int)(at * Rate);
        if (start < Samples.Length) Mix(other.Samples, Samples.AsSpan(start), (float)volume);
        return this;
    }

    /// <summary>Adds one row of samples to another, up to the end of the shorter one.</summary>
    public static void Mix(ReadOnlySpan<float> from, Span<float> to, float volume)
    {
        var length = Math.Min(from.Length, to.Length);
        var wideFrom = MemoryMarshal.Cast<float, Vector<float>>(from[..length]);
        var wideTo = MemoryMarshal.Cast<float, Vector<float>>(to[..length]);
        for (var i = 0; i < wideTo.Length; i++) wideTo[i] += wideFrom[i] * volume;
        for (var i = wideTo.Length * Vector<float>.Count; i < length; i++) to[i] += from[i] * volume;
    }

    /// <summary>Gives the sound a course of loudness.</summary>
    public Sound Shape(Contour volume)
    {
        var now = volume.At(0);
        for (var start = 0; start < Samples.Length; start += Step)
        {
            var next = volume.At((double)(start + Step) / Rate);
            var block = Samples.AsSpan(start, Math.Min(Step, Samples.Length - start));
            for (var i = 0; i < block.Length; i++) block[i] *= (float)(now + (next - now) * i / Step);
            now = next;
        }
        return this;
    }

    /// <summary>A quick soft start, then a natural fading that is a thousandth of the start after the given time.</summary>
    public Sound Decay(double seconds, double attack = 0.002) => Shape([(0, 0), (attack, 1), (attack + seconds, 0.001)]);

    /// <summary>Softens so many seconds at the start and at the end.</summary>
    public Sound Fade(double start, double end)
    {
        var rise = Math.Min((int)(start * Rate), Samples.Length);
        var fall = Math.Min((int)(end * Rate), Samples.Length);
        for (var i = 0; i < rise; i++) Samples[i] *= Smooth.Step((float)i / rise);
        for (var i = 0; i < fall; i++) Samples[^(i + 1)] *= Smooth.Step((float)i / fall);
        return this;
    }

    /// <summary>Leaves out the silence at the end.</summary>
    public Sound Trim(double silence = 0.0008)
    {
        var end = Array.FindLastIndex(Samples, sample => Math.Abs(sample) > silence);
        return end < 0 ? this : new Sound(end + 1).Add(this);
    }

    /// <summary>Makes a loop without a seam: the end is laid over the start.</summary>
    public Sound Loop(double overlap)
    {
        var fade = (int)(overlap * Rate);
        var loop = new Sound(Samples.Length - fade);
        Samples.AsSpan(0, loop.Samples.Length).CopyTo(loop.Samples);
        for (var i = 0; i < fade; i++) // equal power, as both ends are unlike each other
        {
            var part = (float)i / fade;
            loop.Samples[i] = Samples[i] * MathF.Sqrt(part) + Samples[loop.Samples.Length + i] * MathF.Sqrt(1 - part);
        }
        return loop;
    }

    /// <summary>Makes a loop of a rhythm: what rings on past the end is heard at the start.</summary>
    public Sound Wrap(double seconds)
    {
        var loop = Silence(seconds);
        for (var start = 0; start < Samples.Length; start += loop.Samples.Length) Mix(Samples.AsSpan(start), loop.Samples, 1);
        return loop;
    }
}
