using System.Numerics;

namespace Engine;

/// <summary>
/// A window onto larger content, its only child. The wheel moves it, and so does a drag, which then runs out. A list begins at its
/// top; whatever else is smaller than the window lies in its middle.
/// </summary>
public sealed class Scroll : Layout, IFrameStep, IDrag, IWheel
{
    private const float WheelStep = 120, Still = 5; // units; units a second
    private const float Slowing = 5, Holding = 25; // a second, let go and held
    private const float Room = 16; // units around what is shown, for its frame and its shadow

    private Vector2 _speed;
    private bool _isDragged;

    public bool MovesAcross { get; init; }
    public bool MovesDown { get; init; } = true;

    /// <summary>How far the content is moved to the left and up, in units.</summary>
    public Vector2 At
    {
        get;
        set
        {
            var most = Most;
            field = Vector2.Clamp(value, Vector2.Zero, most);
            if (Content is { } content) content.Position = new(-field.X, field.Y);
        }
    }

    /// <summary>As shares from 0 at the start to 1 at the end.</summary>
    public Vector2 Share
    {
        get => At / Vector2.Max(Most, Vector2.One);
        set => At = value * Most;
    }

    /// <summary>The part of the content that can be seen at once.</summary>
    public Vector2 Visible => Content is { } content ? Vector2.Min(Box.Size / Vector2.Max(content.Size, Vector2.One), Vector2.One) : Vector2.One;

    private Rectangle Box => field ??= Object.Find<Rectangle>()!;

    private Rectangle? Content => Box.Children is [var content, ..] ? content : null;

    private Vector2 Most => Content is { } content
        ? Vector2.Max(content.Size - Box.Size, Vector2.Zero) * new Vector2(MovesAcross ? 1 : 0, MovesDown ? 1 : 0)
        : default;

    /// <summary>Ends what is left of a swing.</summary>
    public void Halt() => _speed = default;

    /// <summary>Moves as little as needed to show something in the content.</summary>
    public void Show(Rectangle thing)
    {
        Box.Rebuild();
        var window = Box.OnWindow;
        var box = thing.OnWindow;
        var scale = window.Width / Box.Size.X; // the screen may still be popping up
        if (scale <= 0) return;
        box = box.Grow(Room * scale);
        At += new Vector2(Beyond(box.X, box.Right, window.X, window.Right), Beyond(box.Y, box.Bottom, window.Y, window.Bottom)) / scale;
    }

    internal override Vector2 Measure(IReadOnlyList<Rectangle> children, float room) =>
        children is [var content, ..] ? content.Measure(RoomIn(room)) : default;

    internal override void Arrange(IReadOnlyList<Rectangle> children, Rect inner)
    {
        if (children is not [var content, ..]) return;
        var size = content.Measure(RoomIn(inner.Width));
        if (content.Height == Rectangle.Fill) size.Y = inner.Height;
        var (spareWidth, spareHeight) = (inner.Width - size.X, inner.Height - size.Y);
        var left = MovesAcross && spareWidth < 0 ? 0 : spareWidth / 2;
        var top = MovesDown ? 0 : spareHeight / 2;
        content.Place(new(inner.X + left, inner.Y + top, size.X, size.Y));
        At = At; // the window may have grown
    }

    private float RoomIn(float width) => MovesAcross ? Rectangle.Endless : width;

    void IFrameStep.FrameStep(float seconds)
    {
        if (_speed == Vector2.Zero) return;
        if (!_isDragged) At += _speed * World.Clock.RealDelta;
        _speed *= MathF.Exp((_isDragged ? -Holding : -Slowing) * World.Clock.RealDelta);
        if (_speed.Length() < Still) _speed = default;
    }

    void IWheel.Wheel(PointerEvent pointer)
    {
        _speed = default;
        At += (MovesDown ? Vector2.UnitY : Vector2.UnitX) * -WheelStep * pointer.Wheel;
    }

    void IDrag.DragBegan(PointerEvent pointer)
    {
        _isDragged = true;
        _speed = default;
    }

    void IDrag.Dragged(PointerEvent pointer)
    {
        var by = pointer.MovedIn(Box) * new Vector2(-1, 1);
        At += by;
        if (World.Clock.RealDelta > 0) _speed = Vector2.Lerp(_speed, by / World.Clock.RealDelta, 0.4f);
    }

    void IDrag.DragEnded(PointerEvent pointer) => _isDragged = false;

    private static float Beyond(float from, float to, float windowFrom, float windowTo) =>
        from < windowFrom ? from - windowFrom : to > windowTo ? MathF.Min(to - windowTo, from - windowFrom) : 0;
}
