using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A finished sound in 16 bits, as the mixer plays it.</summary>
public sealed class SoundClip
{
    public const int Rate = 48000;
    private const int Before = 1, After = 3;

    public string Name { get; }
    public int Channels { get; }
    public bool Loops { get; }

    /// <summary>In samples of one channel.</summary>
    public int Length { get; }

    public float Seconds => (float)Length / Rate;

    /// <summary>Who makes the samples, if they are not known beforehand. It never ends by itself.</summary>
    public IPerformance? Performance { get; }

    /// <summary>Left and right in turn if there are two channels.</summary>
    public ReadOnlySpan<short> Samples => Padded.AsSpan(Before * Channels, Length * Channels);

    /// <summary>All samples with a few neighbours on both sides, which the mixer needs between them: silence, or in a loop its other end.</summary>
    internal short[] Padded { get; }

    public SoundClip(string name, bool loops, params ReadOnlySpan<float[]> channels)
    {
        Name = name;
        Loops = loops;
        Channels = channels.Length;
        Length = channels[0].Length;
        Padded = new short[(Before + Length + After) * Channels];
        for (var frame = -Before; frame < Length + After; frame++)
            for (var channel = 0; channel < Channels; channel++)
                if (loops || (uint)frame < Length)
                    Padded[(frame + Before) * Channels + channel] = (short)MathF.Round(
                        Math.Clamp(channels[channel][(frame + Length) % Length], -1, 1) * short.MaxValue);
    }

    public SoundClip(string name, IPerformance performance) : this(name, true, 2, new short[(Before + 1 + After) * 2]) => Performance = performance;

    private SoundClip(string name, bool loops, int channels, short[] padded)
    {
        Name = name;
        Loops = loops;
        Channels = channels;
        Padded = padded;
        Length = padded.Length / channels - Before - After;
    }

    public static SoundClip Read(BinaryReader reader)
    {
        var name = reader.ReadString();
        var loops = reader.ReadBoolean();
        var channels = reader.ReadInt32();
        var padded = new short[reader.ReadInt32()];
        reader.BaseStream.ReadExactly(MemoryMarshal.AsBytes(padded.AsSpan()));
        return new(name, loops, channels, padded);
    }

    public void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Loops);
        writer.Write(Channels);
        writer.Write(Padded.Length);
        writer.Write(MemoryMarshal.AsBytes(Padded.AsSpan()));
    }
}
