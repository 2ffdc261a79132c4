using System.Numerics;

namespace Engine;

/// <summary>Along the edge of a list: tells where one is in it, and moves it by its knob. It is there while the list is longer than its window.</summary>
public sealed class ScrollBar(Scroll list) : Component, IPress, IDrag, ICatch
{
    private const float Thick = 10, Inset = 14, Least = 0.08f;

    private float _grip; // from the start of the knob

    public bool IsNeeded => Along(list.Visible) < 1;

    public Rect Track
    {
        get
        {
            var box = Box;
            return list.MovesDown
                ? new(box.Right - Thick, box.Y + Inset, Thick, box.Height - 2 * Inset)
                : new(box.X + Inset, box.Bottom - Thick, box.Width - 2 * Inset, Thick);
        }
    }

    public Rect Knob
    {
        get
        {
            var track = Track;
            var start = Along(list.Share) * (Length - KnobLength);
            return list.MovesDown ? track with { Y = track.Y + start, Height = KnobLength } : track with { X = track.X + start, Width = KnobLength };
        }
    }

    private Rect Box => Object.Find<Rectangle>()!.Box;

    private float Length => Along(Track.Size);

    private float KnobLength => MathF.Max(Along(list.Visible), Least) * Length;

    bool ICatch.Catches(Vector2 point) => IsNeeded && Box.Contains(point);

    /// <summary>The knob comes to a press beside it.</summary>
    void IPress.PointerDown(PointerEvent pointer)
    {
        list.Halt();
        var knob = Knob;
        _grip = At(pointer) - Along(new(knob.X, knob.Y));
        if (_grip >= 0 && _grip <= KnobLength) return;
        _grip = KnobLength / 2;
        Follow(pointer);
    }

    void IPress.PointerUp(PointerEvent pointer) { }

    void IDrag.Dragged(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        var track = Track;
        var share = (At(pointer) - _grip - Along(new(track.X, track.Y))) / MathF.Max(Length - KnobLength, 1);
        list.Share = new(Math.Clamp(share, 0, 1));
    }

    private float At(PointerEvent pointer) => Along(pointer.In(Object.Find<Rectangle>()!) * new Vector2(1, -1));

    private float Along(Vector2 size) => list.MovesDown ? size.Y : size.X;
}
