using System.Numerics;

namespace Engine;

/// <summary>
/// A stick that comes to where the pointer goes down in its area, and is pushed by dragging. Who presses on the stick itself means what he
/// presses, such as the key at its upper edge.
/// </summary>
public sealed class Joystick : Component, IPress, IDrag
{
    private const float Rim = 0.62f; // of its width: what is written on its edge belongs to it

    private Vector2 _middle, _rest;

    /// <summary>How far the knob can be pushed, in units.</summary>
    public float Reach { get; init; } = 90;

    /// <summary>Smaller pushes are none, as shares of the reach.</summary>
    public float DeadZone { get; init; } = 0.12f;

    /// <summary>What the player sees of it: lies where it is pushed, and where it was before at rest.</summary>
    public Rectangle? Stick { get; init; }

    /// <summary>To the right and up, at most 1 long.</summary>
    public Vector2 Value { get; private set; }

    public bool IsHeld { get; private set; }

    protected override void OnCreated() => _rest = Stick?.Position ?? default;

    void IPress.PointerDown(PointerEvent pointer)
    {
        IsHeld = true;
        var point = pointer.In(Object.Find<Rectangle>()!);
        var resting = Stick?.Object.LocalPosition.AsVector2() ?? point;
        _middle = Stick != null && Vector2.Distance(point, resting) < Rim * Stick.Size.X ? resting : point;
        Stick?.Object.LocalPosition = new(_middle, 0);
        Push(point);
    }

    void IPress.PointerUp(PointerEvent pointer) => Let();

    void IDrag.Dragged(PointerEvent pointer)
    {
        if (IsHeld) Push(pointer.In(Object.Find<Rectangle>()!));
    }

    protected override void OnDisabled() => Let();

    private void Push(Vector2 point)
    {
        var push = (point - _middle) / Reach;
        if (push.Length() > 1) push = Vector2.Normalize(push);
        Value = push.Length() < DeadZone ? default : push;
    }

    private void Let()
    {
        IsHeld = false;
        Value = default;
        Stick?.Position = _rest;
    }
}
