/*
 * Scales an object by the shape of the window: LateStep compares the aspect with the one last
 * applied, and calls Apply when they differ.
 */
namespace GameCore.UI;

/// <summary>Shows its object larger in a wide window, and smaller in a narrow one.</summary>
public sealed class AspectUniformScaler : Component, ILateStep
{
    /// <summary>
    /// NaN differs from every number, so the first late step applies the scale.
    /// </summary>
    private float _applied = float.NaN;

    public SceneObject? Target { get; init; }
    public float MinAspect { get; init; } = 9f / 21;
    public float MaxAspect { get; init; } = 9f / 13;
    public float ScaleAtMinAspect { get; init; } = 0.9f;
    public float ScaleAtMaxAspect { get; init; } = 1.1f;
    public Curve Response { get; init; } = new((0, 0), (1, 1));

    public void Apply()
    {
        _applied = World.Input.Size.X / Math.Max(World.Input.Size.Y, 1);
        // A window of 1080 by 1920 has an aspect of 0.5625, which lies (0.5625 - 0.4286) / 0.2637
        // = 0.51 of the way between the default limits.
        var share = Math.Clamp((_applied - MinAspect) / Math.Max(MaxAspect - MinAspect, 1e-6f), 0, 1);
        (Target ?? Object).LocalScale = new(float.Lerp(ScaleAtMinAspect, ScaleAtMaxAspect, Math.Clamp(Response.At(share), 0, 1)));
    }

    void ILateStep.LateStep(float seconds)
    {
        if (_applied != World.Input.Size.X / Math.Max(World.Input.Size.Y, 1)) Apply();
    }
}
