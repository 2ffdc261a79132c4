using System.Numerics;

namespace Engine;

/// <summary>Brings what the player does with the pointer to the things on the canvases. One mouse is one finger.</summary>
public sealed class Pointer
{
    private const float Slip = 12; // units that a press may move before it is a drag

    private const int RestingFrames = 8; // how often to look what has come under a pointer that rests

    private readonly World _world;
    private readonly Interface _interface;
    private readonly List<Shortcut> _shortcuts = [];
    private readonly SecondThoughts _thoughts;
    private Component? _pressed, _clicked, _dragged, _hovered, _keys;
    private (Rectangle? Thing, Matrix3x2 Place) _held; // a button that gives way under a finger, or is carried off, is still where that found it
    private Vector2 _start, _last;
    private bool _isDown; // the input knows only how the frame ends, and a move before the press must not drag what was pressed last

    internal Pointer(World world, Interface its)
    {
        _world = world;
        _interface = its;
        _thoughts = new(world);
        Frame = new(world, its, this);
    }

    /// <summary>Does for the keys what the pointer does for the mouse.</summary>
    public KeyFrame Frame { get; }

    /// <summary>When a key last clicked something.</summary>
    internal double StruckAt { get; private set; } = double.NegativeInfinity;

    /// <summary>A text field or something else has the keyboard, so it steers nobody.</summary>
    public bool HasKeys => _keys.IsAlive();

    /// <summary>What is clicked if the pointer is let go now.</summary>
    public Component? Meant => _clicked.IsAlive() && Target<IClick>(At(_last)) == _clicked ? _clicked : null;

    /// <summary>The uppermost thing that catches the pointer at a point of the window.</summary>
    public Rectangle? At(Vector2 point)
    {
        _interface.Sort();
        for (var i = _interface.Canvases.Count - 1; i >= 0; i--)
            if (_interface.Canvases[i] is { IsInWorld: false } canvas && Find(canvas.Rectangle, canvas.Sight, point) is { } found) return found;
        return null;
    }

    /// <summary>Something is about to cover the game for which nobody has asked.</summary>
    public void NoteUnasked() => _thoughts.NoteUnasked();

    internal void Add(Shortcut shortcut) => _shortcuts.Add(shortcut);

    internal void Remove(Shortcut shortcut) => _shortcuts.Remove(shortcut);

    internal void Step()
    {
        NoteCovered();
        var events = _world.Input.Events;
        var looks = _world.Clock.FrameNumber % RestingFrames == 0;
        for (var i = 0; i < events.Count; i++)
        {
            looks |= events[i].Kind != InputKind.Stick;
            switch (events[i].Kind)
            {
                case InputKind.PointerMoved: Move(events[i].Point); break;
                case InputKind.PointerDown: Press(events[i].Point); break;
                case InputKind.PointerUp: Release(events[i].Point); break;
                case InputKind.Wheel: Roll(events[i].Amount); break;
                case InputKind.Stick: _thoughts.NoteAnswer(null); break;
                case InputKind.KeyDown or InputKind.Text when HasKeys && ((IKeyTarget)_keys!).Key(events[i]): break;
                case InputKind.KeyDown: Hear(events[i]); break;
            }
        }
        Frame.GoOn();
        if (!looks && !Frame.HasLost) return;
        Hover();
        Frame.Refresh();
        _thoughts.Watch(Frame.Steers, Frame.IsWayHeld);
    }

    /// <summary>Gives the keyboard to a thing, or takes it away.</summary>
    public void GiveKeysTo(Component? target)
    {
        if (target == _keys) return;
        var old = _keys;
        _keys = target;
        if (old.IsAlive()) (old as IKeyTarget)?.KeysLeft();
        (target as IKeyTarget)?.KeysCame();
    }

    private void Press(Vector2 point)
    {
        Move(point);
        _thoughts.NoteAnswer(null);
        _thoughts.Turn();
        _isDown = true;
        var hit = At(point);
        _start = point;
        _held = hit == null ? default : (hit, hit.Sight.Place);
        _pressed = Target<IPress>(hit);
        _clicked = Target<IClick>(hit);
        _dragged = null;
        GiveKeysTo(Target<IKeyTarget>(hit));
        Call<IPress>(_pressed, new(point, point), static (one, pointer) => one.PointerDown(pointer));
    }

    private void Move(Vector2 point)
    {
        var moved = point - _last;
        _last = point;
        if (moved != default) Frame.PutAway();
        if (!(_isDown && _world.Input.IsPointerDown) && _dragged == null) return;
        if (_dragged == null && Vector2.Distance(point, _start) > Slip * _world.Input.Size.Y / Canvas.Height) BeginDrag(point);
        Call<IDrag>(_dragged, new(point, _start, moved), static (one, pointer) => one.Dragged(pointer));
    }

    private void Roll(float amount) =>
        Call<IWheel>(Target<IWheel>(At(_last)), new(_last, _last, Wheel: amount), static (one, pointer) => one.Wheel(pointer));

    private void BeginDrag(Vector2 point)
    {
        if (Target<IDrag>(At(_start)) is not { } dragged) return;
        _dragged = dragged;
        _held = default;
        if (_clicked?.Object != dragged.Object) _clicked = null; // a list moves: the button in it was not meant
        if (_pressed?.Object != dragged.Object) Let(point);
        Call<IDrag>(dragged, new(_start, _start), static (one, pointer) => one.DragBegan(pointer));
    }

    private void Release(Vector2 point)
    {
        Move(point);
        var dragged = _dragged;
        _dragged = null;
        _isDown = false;
        Let(point);
        Call<IDrag>(dragged, new(point, _start), static (one, pointer) => one.DragEnded(pointer));
        var clicked = Meant;
        _clicked = null;
        _held = default;
        Call<IClick>(clicked, new(point, _start), static (one, pointer) => one.Click(pointer));
    }

    private void Let(Vector2 point)
    {
        var pressed = _pressed;
        _pressed = null;
        Call<IPress>(pressed, new(point, _start), static (one, pointer) => one.PointerUp(pointer));
    }

    /// <summary>A key that is held presses once.</summary>
    private void Hear(InputEvent press)
    {
        if (press.Amount > 0) return;
        _thoughts.NoteKey(press.Key, Frame.Steers);
        if (_thoughts.IsForGame)
        {
            Miss(press.Key, isIdle: true);
            return;
        }
        var isHeard = Frame.Hear(press.Key);
        var shortcut = isHeard ? null : Find(press.Key);
        if (shortcut is { IsPatient: true } && _thoughts.IsForCover(shortcut, Frame.IsWayHeld))
        {
            shortcut.Cover.IgnoredAt = _world.Clock.RealTime;
            return;
        }
        if (isHeard || shortcut != null) _thoughts.NoteAnswer(press.Key);
        else Miss(press.Key, isIdle: Frame.FindControls().Count == 0);
        if (shortcut == null) return;
        shortcut.Cover.StruckAt = _world.Clock.RealTime;
        Strike(shortcut.Control.Find<Rectangle>()!);
    }

    /// <param name="isIdle">There is nothing that it could have been meant for.</param>
    private void Miss(Key key, bool isIdle)
    {
        foreach (var one in _shortcuts)
            if (one.Remembers && one.Key == key) _thoughts.NoteMissed(one, isIdle);
        Frame.HearUnanswered(key);
    }

    /// <summary>The uppermost that the pointer could press, too.</summary>
    internal Shortcut? Find(Key key)
    {
        Shortcut? best = null;
        foreach (var one in _shortcuts)
            if (one.Key == key && (best == null || CanvasOf(best).IsBelow(CanvasOf(one))) && IsFree(one)) best = one;
        return best;
    }

    /// <summary>Clicks the middle of something without the pointer.</summary>
    public void Strike(Rectangle control)
    {
        StruckAt = _world.Clock.RealTime;
        var middle = control.OnWindow.Middle;
        var rectangle = At(middle);
        var pointer = new PointerEvent(middle, middle);
        GiveKeysTo(Target<IKeyTarget>(rectangle));
        Call<IPress>(Target<IPress>(rectangle), pointer, static (one, pointer) => one.PointerDown(pointer));
        Call<IPress>(Target<IPress>(rectangle), pointer, static (one, pointer) => one.PointerUp(pointer));
        Call<IClick>(Target<IClick>(rectangle), pointer, static (one, pointer) => one.Click(pointer));
    }

    private void NoteCovered()
    {
        Shortcut? owed = null;
        foreach (var one in _shortcuts)
        {
            if (!one.IsPatient) continue;
            var isCovered = !IsFree(one);
            one.Cover.Note(_world.Clock.RealTime, isCovered, isCovered && one.Remembers && (Frame.Control != null || Find(one.Key) != null));
            if (_thoughts.IsOwed(one, Frame.IsWayHeld)) owed = one;
        }
        if (owed == null) return;
        owed.Forget();
        Strike(owed.Control.Find<Rectangle>()!);
    }

    private static Canvas CanvasOf(Component one) => one.Object.FindAbove<Canvas>()!;

    private bool IsFree(Shortcut one) => one.Control.Find<Rectangle>() is { } rectangle && IsReachable(rectangle) && Responds(rectangle);

    /// <summary>Whether the middle of a thing is on the window and nothing lies over it.</summary>
    public bool IsReachable(Rectangle rectangle)
    {
        for (var hit = At(rectangle.OnWindow.Middle)?.Object; hit != null; hit = hit.Parent)
            if (hit == rectangle.Object) return true;
        return false;
    }

    /// <summary>A screen that has been answered does not, though it is still seen.</summary>
    public static bool Responds(Rectangle rectangle)
    {
        for (var one = rectangle.Object; one != null; one = one.Parent)
            if (one.Find<Group>() is { Responds: false }) return false;
        return true;
    }

    private void Hover()
    {
        var hovered = Target<IHover>(At(_last));
        if (hovered == _hovered) return;
        if (_hovered.IsAlive()) ((IHover)_hovered).PointerLeft();
        _hovered = hovered;
        (hovered as IHover)?.PointerCame();
    }

    private Rectangle? Find(Rectangle one, Sight sight, Vector2 point)
    {
        if (!one.Object.IsActive) return null;
        if (one.Group is { CatchesPointer: false }) return null;
        var children = one.Children;
        var isTarget = IsTarget(one);
        if (children.Count == 0 && !isTarget) return null;
        sight = one.Enter(sight);
        if (!sight.Clip.Contains(point)) return null;
        for (var i = children.Count - 1; i >= 0; i--)
            if (Find(children[i], sight, point) is { } found) return found;
        var place = one == _held.Thing ? _held.Place : sight.Place;
        return isTarget && Matrix3x2.Invert(place, out var back) && Catches(one, Vector2.Transform(point, back)) ? one : null;
    }

    private static bool IsTarget(Rectangle one)
    {
        foreach (var component in one.Object.Components)
            if (component is IPointerTarget && component.IsWorking) return true;
        return false;
    }

    private static bool Catches(Rectangle one, Vector2 point)
    {
        foreach (var component in one.Object.Components)
            if (component is ICatch own && component.IsWorking) return own.Catches(point);
        return one.Box.Contains(point);
    }

    /// <summary>The nearest component that wants such events, unless something on the way does not respond.</summary>
    private static Component? Target<T>(Rectangle? hit) where T : class
    {
        Component? target = null;
        for (var one = hit?.Object; one != null; one = one.Parent)
        {
            if (one.Find<Group>() is { Responds: false }) return null;
            if (target == null && one.Find<T>() is Component { IsWorking: true } found) target = found;
        }
        return target;
    }

    private static void Call<T>(Component? target, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        if (!target.IsAlive()) return;
        try { call((T)(object)target, pointer); }
        catch (Exception error) { target.Report(error); }
    }
}
