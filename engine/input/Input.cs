using System.Numerics;

namespace Engine;

/// <summary>What the player does, the same whether it comes from a window or from a play. Events take effect at the start of a frame.</summary>
public sealed class Input
{
    private readonly Queue<InputEvent> _fed = new();
    private readonly List<InputEvent> _events = [];
    private readonly bool[] _down = new bool[Enum.GetValues<Key>().Length];

    /// <summary>The events of this frame, in their order.</summary>
    public IReadOnlyList<InputEvent> Events => _events;

    /// <summary>The drawn area in pixels.</summary>
    public Vector2 Size { get; set; } = new(1280, 720);

    /// <summary>The part of it that no notch or bar covers, in shares of its size.</summary>
    public Rect Uncovered { get; set; } = new(0, 0, 1, 1);

    public Vector2 Pointer { get; private set; }
    public bool IsPointerDown { get; private set; }
    public float Wheel { get; private set; }

    public void Feed(InputEvent one) => _fed.Enqueue(one);

    public bool IsDown(Key key) => _down[(int)key];

    /// <summary>Went down in this frame.</summary>
    public bool WasPressed(Key key)
    {
        foreach (var one in _events)
            if (one.Kind == InputKind.KeyDown && one.Key == key) return true;
        return false;
    }

    /// <summary>A stick that is pushed right and forward, each from -1 to 1. It stays as it is until it is moved again.</summary>
    public Vector2 Stick { get; private set; }

    /// <summary>From -1 to 1, by two opposite keys.</summary>
    public float Axis(Key less, Key more) => (IsDown(more) ? 1 : 0) - (IsDown(less) ? 1 : 0);

    internal void Advance()
    {
        _events.Clear();
        Wheel = 0;
        while (_fed.TryDequeue(out var one))
        {
            _events.Add(one);
            switch (one.Kind)
            {
                case InputKind.PointerMoved: Pointer = one.Point; break;
                case InputKind.PointerDown or InputKind.PointerUp:
                    Pointer = one.Point;
                    IsPointerDown = one.Kind == InputKind.PointerDown;
                    break;
                case InputKind.Stick: Stick = one.Point; break;
                case InputKind.Wheel: Wheel += one.Amount; break;
                case InputKind.KeyDown or InputKind.KeyUp: _down[(int)one.Key] = one.Kind == InputKind.KeyDown; break;
            }
        }
    }
}
