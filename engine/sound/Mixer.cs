using System.Numerics;

namespace Engine;

/// <summary>
/// Mixes everything that sounds into one stereo stream. The game's thread plays and stops, the sound device's thread asks for samples;
/// nothing is allocated by either. It needs no device: whoever calls <see cref="Mix"/> makes the time pass.
/// </summary>
public sealed class Mixer(params SoundGroup[] groups)
{
    public const int Voices = 32;
    public const int Block = 480; // a hundredth of a second, over which volumes glide
    public const float Calm = 0.6f; // what is louder gets rounded off
    private const float FullScale = 1 << 15; // of a clip's samples
    private const float WidestPan = 0.8f; // nothing is heard by one ear alone
    private const float StepsBack = 0.4f, StepsForward = 0.04f; // decibels in a block: quickly out of the way, and back unnoticed

    private readonly Lock _lock = new();
    private readonly Voice[] _voices = [.. Enumerable.Range(0, Voices).Select(_ => new Voice())];
    private readonly float[] _performed = new float[Block * 2];
    private readonly Random _chance = new(1);

    public Vector3 Ear { get; set; }

    /// <summary>Where the listener looks, in radians to the right of the z axis.</summary>
    public float Heading { get; set; }

    /// <summary>Nothing goes on, as in the game. Whoever hands the samples to the device sees to it.</summary>
    public bool IsPaused { get; set; }

    /// <summary>The level of a group in decibels, by the name of its parameter.</summary>
    public float this[string parameter]
    {
        get => WithParameter(parameter).Decibels;
        set => WithParameter(parameter).Decibels = value;
    }

    public SoundGroup Group(string name)
    {
        foreach (var group in groups)
            if (group.Name == name) return group;
        throw new ArgumentException($"The mixer has no group {name}.");
    }

    public void Play(SoundSource source)
    {
        lock (_lock)
        {
            Release(source);
            if (source.Clip == null || Free(source.Priority) is not { } voice) return;
            if (voice.Source != null) Release(voice.Source);
            voice.Source = source;
            voice.Clip = source.Clip;
            voice.Priority = source.Priority;
            voice.At = 0;
            voice.Turn = 0;
            voice.Fresh = true;
            source.Voice = voice;
            source.Clip.Performance?.Begin();
        }
    }

    public void Stop(SoundSource source)
    {
        lock (_lock) Release(source);
    }

    /// <summary>Fills the span with left and right samples in turn.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        lock (_lock)
        {
            for (; stereo.Length > 0; stereo = stereo[Math.Min(stereo.Length, Block * 2)..])
            {
                var block = stereo[..Math.Min(stereo.Length, Block * 2)];
                GiveWay();
                foreach (var voice in _voices)
                    if (voice.Clip != null) Mix(voice, block);
                foreach (ref var sample in block) sample = Soft(sample);
            }
        }
    }

    private void GiveWay()
    {
        var lead = 0f;
        foreach (var voice in _voices)
            if (voice.Source is { Leads: > 0 } source && voice.Left + voice.Right > 0) lead = MathF.Max(lead, source.Leads);
        foreach (var group in groups)
            if (group.StepsBack) group.Back += Math.Clamp(lead - group.Back, -StepsForward, StepsBack);
    }

    private static void Release(SoundSource source)
    {
        if (source.Voice == null) return;
        source.Voice.Source = null;
        source.Voice = null;
    }

    /// <summary>A silent voice, or else the least important one, unless that matters more than the new sound.</summary>
    private Voice? Free(int priority)
    {
        Voice? least = null;
        foreach (var voice in _voices)
        {
            if (voice.Clip == null) return voice;
            if (voice.Priority >= (least?.Priority ?? priority)) least = voice;
        }
        return least;
    }

    private void Mix(Voice voice, Span<float> block)
    {
        var (left, right) = (0f, 0f);
        if (voice.Source is { } source)
        {
            (left, right) = Volumes(source);
            voice.Pitch = source.Pitch + voice.Turn;
            voice.Priority = source.Priority;
            voice.Loop = source.Loop;
            if (voice.Fresh)
            {
                voice.Left = left;
                voice.Right = right;
                voice.Fresh = false;
            }
        }
        var clip = voice.Clip!;
        var frames = block.Length / 2;
        var (stepLeft, stepRight) = ((left - voice.Left) / frames, (right - voice.Right) / frames);
        var (gainLeft, gainRight) = (voice.Left, voice.Right);
        (voice.Left, voice.Right) = (left, right);

        var isOver = false;
        if (clip.Performance is { } performance) Add(performance, block, gainLeft, gainRight, stepLeft, stepRight);
        else isOver = Add(voice, clip, block, gainLeft, gainRight, stepLeft, stepRight);
        if (isOver || voice.Source == null) End(voice);
    }

    /// <summary>Adds a clip for as long as the block lasts. True if its end comes first.</summary>
    private bool Add(Voice voice, SoundClip clip, Span<float> block, float gainLeft, float gainRight, float stepLeft, float stepRight)
    {
        var frames = block.Length / 2;
        var isSilent = gainLeft == 0 && gainRight == 0 && stepLeft == 0 && stepRight == 0;
        for (var frame = 0; frame < frames;)
        {
            var run = Math.Min(frames - frame, (int)Math.Ceiling((clip.Length - voice.At) / voice.Pitch));
            if (isSilent) voice.At += run * (double)voice.Pitch;
            else Add(voice, clip, block.Slice(frame * 2, run * 2), ref gainLeft, ref gainRight, stepLeft, stepRight);
            frame += run;
            if (voice.At < clip.Length) continue;
            voice.At -= clip.Length;
            if (!voice.Loop) return true;
            voice.Turn = (2 * _chance.NextSingle() - 1) * (voice.Source?.Sway ?? 0);
        }
        return false;
    }

    /// <summary>While nobody can hear it, it waits.</summary>
    private void Add(IPerformance performance, Span<float> block, float left, float right, float stepLeft, float stepRight)
    {
        if (left == 0 && right == 0 && stepLeft == 0 && stepRight == 0) return;
        var performed = _performed.AsSpan(0, block.Length);
        performance.Play(performed);
        for (var i = 0; i < block.Length; i += 2)
        {
            block[i] += performed[i] * left * FullScale;
            block[i + 1] += performed[i + 1] * right * FullScale;
            left += stepLeft;
            right += stepRight;
        }
    }

    private static void Add(Voice voice, SoundClip clip, Span<float> block, ref float gainLeft, ref float gainRight, float stepLeft, float stepRight)
    {
        var samples = clip.Padded;
        var channels = clip.Channels;
        var at = voice.At;
        var pitch = (double)voice.Pitch;
        var l = gainLeft;
        var r = gainRight;
        for (var i = 0; i < block.Length; i += 2)
        {
            var whole = (int)at;
            var part = (float)(at - whole);
            var near = samples.AsSpan(whole * channels, 4 * channels);
            var left = Between(near[0], near[channels], near[2 * channels], near[3 * channels], part);
            var right = channels == 1 ? left : Between(near[1], near[3], near[5], near[7], part);
            block[i] += left * l;
            block[i + 1] += right * r;
            l += stepLeft;
            r += stepRight;
            at += pitch;
        }
        voice.At = at;
        gainLeft = l;
        gainRight = r;
    }

    private static void End(Voice voice)
    {
        if (voice.Source != null) Release(voice.Source);
        voice.Clip = null;
    }

    /// <summary>A smooth curve through four samples, at a point between the middle two.</summary>
    private static float Between(float a, float b, float c, float d, float part)
    {
        var slope = (c - a) * 0.5f;
        var bend = a - 2.5f * b + 2 * c - 0.5f * d;
        var twist = (d - a) * 0.5f + 1.5f * (b - c);
        return ((twist * part + bend) * part + slope) * part + b;
    }

    private (float Left, float Right) Volumes(SoundSource source)
    {
        var volume = source.Volume / FullScale * (source.Group?.Volume ?? 1);
        if (source.SpatialBlend == 0) return (volume, volume);

        var way = source.Position - Ear;
        var distance = Math.Clamp(way.Length(), source.MinDistance, source.MaxDistance);
        var far = source.RollOff == RollOff.Logarithmic
            ? source.MinDistance / distance
            : 1 - (distance - source.MinDistance) / Math.Max(source.MaxDistance - source.MinDistance, 0.001f);
        volume *= 1 + (far - 1) * source.SpatialBlend;

        var aside = way.X * MathF.Cos(Heading) - way.Z * MathF.Sin(Heading);
        var pan = aside / Math.Max(way.Length(), 1) * source.SpatialBlend * (1 - Math.Min(source.Spread / 180, 1)) * WidestPan;
        return (volume * MathF.Sqrt(1 - pan), volume * MathF.Sqrt(1 + pan));
    }

    private SoundGroup WithParameter(string name)
    {
        var index = groups.FindIndex(name, static (group, name) => group.Parameter == name);
        return index >= 0 ? groups[index] : throw new ArgumentException($"The mixer has no parameter {name}.");
    }

    /// <summary>Leaves quiet samples as they are and rounds off the loudest, so that nothing clips.</summary>
    public static float Soft(float sample)
    {
        var over = MathF.Abs(sample) - Calm;
        return over <= 0 ? sample : MathF.CopySign(Calm + over / (1 + over / (0.95f - Calm)), sample);
    }
}
