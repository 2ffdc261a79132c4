using System.Numerics;

namespace Engine;

/// <summary>What the pointer did, in pixels of the window from its top left corner.</summary>
public readonly record struct PointerEvent(Vector2 Point, Vector2 Start, Vector2 Moved = default, float Wheel = 0)
{
    /// <summary>The point as seen from the pivot of something on a canvas, in units, y up.</summary>
    public Vector2 In(Rectangle rectangle) => rectangle.FromWindow(Point);

    /// <summary>The way since the last event, in the same units.</summary>
    public Vector2 MovedIn(Rectangle rectangle) => rectangle.FromWindow(Point) - rectangle.FromWindow(Point - Moved);
}
