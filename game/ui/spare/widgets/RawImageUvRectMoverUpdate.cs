/*
 * Scrolls an image by speed times elapsed seconds with every frame step, and on request puts the
 * picture back to a start offset when enabled. Without an image, given or found, it switches
 * itself off.
 */
namespace GameCore.UI.Patterns;

/// <summary>Lets a pattern run through its image by itself.</summary>
internal sealed class RawImageUvRectMoverUpdate : Component, IFrameStep
{
    public Image? RawImage { get; init; }

    /// <summary>Shares of the picture a second.</summary>
    public Vector2 Speed { get; init; } = new(0.2f, 0);

    public bool UseUnscaledDelta { get; init; }
    public bool ResetOnEnable { get; init; }
    public Vector2 StartOffset { get; init; }

    void IFrameStep.FrameStep(float seconds)
    {
        if ((RawImage ?? Object.Find<Image>()) is not { } image) Enabled = false;
        else image.Scroll(Speed * (UseUnscaledDelta ? World.Clock.RealDelta : seconds));
    }

    protected override void OnEnabled()
    {
        // X and Y alone are replaced, so the rest of Part stays as it was.
        if (ResetOnEnable && (RawImage ?? Object.Find<Image>()) is { } image) image.Part = image.Part with { X = StartOffset.X, Y = StartOffset.Y };
    }
}
