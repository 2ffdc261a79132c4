using Content.Interface;

namespace Content.Plays;

/// <summary>How the scripted player steers: as exactly as a stick can, or as people do who have only a keyboard or only a mouse.</summary>
internal sealed class Steering(IWorldStage stage, Means means = Means.Stick)
{
    private const float Slant = 0.38f; // a key is pressed for a way that is less than that much aside of it

    private static readonly (Key Key, Vector2 Way)[] Keys = [(Key.W, Vector2.UnitY), (Key.S, -Vector2.UnitY), (Key.A, -Vector2.UnitX), (Key.D, Vector2.UnitX)];

    private Input Input => stage.World.Input;

    /// <summary>To the right and forward, at most 1 long.</summary>
    public void Push(Vector2 way)
    {
        switch (means)
        {
            case Means.Stick: Input.Feed(new(InputKind.Stick, way)); break;
            case Means.Keys: Press(way == default ? way : Vector2.Normalize(way)); break;
            case Means.Mouse: Drag(way); break;
        }
    }

    private void Press(Vector2 way)
    {
        foreach (var (key, its) in Keys)
        {
            var isMeant = Vector2.Dot(way, its) > Slant;
            if (isMeant != Input.IsDown(key)) Input.Feed(new(isMeant ? InputKind.KeyDown : InputKind.KeyUp, Key: key));
        }
    }

    private void Drag(Vector2 way)
    {
        if (stage.World.Find<Joystick>() is not { IsWorking: true, Stick: { } ring } stick) return;
        if (way == default)
        {
            if (stick.IsHeld) Input.Feed(new(InputKind.PointerUp, Input.Pointer));
            return;
        }
        var middle = ring.OnWindow.Middle;
        if (!stick.IsHeld) Input.Feed(new(InputKind.PointerDown, middle));
        Input.Feed(new(InputKind.PointerMoved, middle + way * new Vector2(1, -1) * stick.Reach * ring.OnWindow.Width / ring.Size.X));
    }
}
