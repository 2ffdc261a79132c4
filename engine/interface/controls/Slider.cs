using System.Numerics;

namespace Engine;

/// <summary>A value from 0 to 1 that the pointer sets. How it looks is up to what lies on the same object.</summary>
public sealed class Slider : Component, IPress, IDrag, ICatch, IControl
{
    private const float Step = 0.1f; // of a key

    /// <summary>Room at both ends that the knob takes.</summary>
    public float Inset { get; init; } = 22;

    /// <summary>Only shows its value, and lets the pointer through.</summary>
    public bool IsFixed { get; init; }

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            Changed?.Invoke(value);
        }
    }

    public event Action<float>? Changed;

    bool ICatch.Catches(Vector2 point) => !IsFixed && Object.Find<Rectangle>()!.Box.Contains(point);

    void IPress.PointerDown(PointerEvent pointer) => Follow(pointer);

    void IPress.PointerUp(PointerEvent pointer) { }

    void IDrag.Dragged(PointerEvent pointer) => Follow(pointer);

    bool IControl.Turn(int steps)
    {
        Value += steps * Step;
        return true;
    }

    private void Follow(PointerEvent pointer)
    {
        var rectangle = Object.Find<Rectangle>()!;
        Value = (pointer.In(rectangle).X - rectangle.Box.X - Inset) / MathF.Max(rectangle.Size.X - 2 * Inset, 1);
    }
}
