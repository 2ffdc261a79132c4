namespace Engine;

public enum BlendStyle { Cut, EaseInOut, EaseIn, EaseOut, HardIn, HardOut, Linear, Custom }

/// <summary>How one virtual camera gives way to the next.</summary>
public readonly record struct Blend(BlendStyle Style, float Seconds, Curve? Curve = null)
{
    internal float At(float share) => Style switch
    {
        BlendStyle.Cut => 1,
        BlendStyle.EaseInOut => share * share * (3 - 2 * share),
        BlendStyle.EaseIn => Ease.InSine.At(share),
        BlendStyle.EaseOut => Ease.OutSine.At(share),
        BlendStyle.HardIn => Ease.InCubic.At(share),
        BlendStyle.HardOut => Ease.OutCubic.At(share),
        BlendStyle.Custom when Curve != null => Curve.At(share * Curve.Length),
        _ => share,
    };
}

/// <summary>A blend under way.</summary>
public sealed class ActiveBlend(VirtualCamera? from, VirtualCamera to, Blend blend)
{
    public VirtualCamera? From => from;
    public VirtualCamera To => to;
    public float Seconds => blend.Seconds;
    public float Elapsed { get; internal set; }
    public bool IsComplete => Elapsed >= Seconds || blend.Style == BlendStyle.Cut;

    internal float Share => IsComplete ? 1 : blend.At(Elapsed / Seconds);
}
