namespace Engine;

/// <summary>How one virtual camera gives way to the next.</summary>
public readonly record struct Blend(BlendStyle Style, float Seconds, Curve? Curve = null)
{
    internal float At(float share) => Style switch
    {
        BlendStyle.Cut => 1,
        BlendStyle.EaseInOut => Smooth.Step(share),
        BlendStyle.EaseIn => Ease.InSine.At(share),
        BlendStyle.EaseOut => Ease.OutSine.At(share),
        BlendStyle.HardIn => Ease.InCubic.At(share),
        BlendStyle.HardOut => Ease.OutCubic.At(share),
        BlendStyle.Custom when Curve != null => Curve.At(share * Curve.Length),
        _ => share,
    };
}
