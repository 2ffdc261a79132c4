/*
 * Glides a rectangle to Size with the base class's shaping; Restore sets width and height to what
 * Record kept.
 */
namespace KestrumTemplates.RvPlacements;

internal sealed class CurveSizeTween : CurveValueTween
{
    private Vector2 _startSize;

    public Rectangle? Target { get; init; }
    public Vector2? CustomStartSize { get; init; }
    public Vector2 Size { get; init; }

    private Rectangle Sized => Target ?? Object.Rectangle;

    /// <summary>
    /// A custom size is only remembered here; it reaches the rectangle through Restore.
    /// </summary>
    protected override void Record() => _startSize = CustomStartSize ?? new(Sized.Width, Sized.Height);

    protected override void Restore() => (Sized.Width, Sized.Height) = (_startSize.X, _startSize.Y);

    protected override Tween Change() => Shaped(Sized.SizeTo(Size, Duration));
}
