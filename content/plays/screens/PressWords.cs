using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "press-all LEAST": holds whatever can be pressed, on every screen of the scene, in its middle and at its four edges, as long as a hand does. It would be
/// clicked each time, and no longer once the pointer has slid off. There it is let go, so nothing is done.
/// At least so many things are found.
/// </summary>
internal sealed class PressWords(IPlayStage stage, PlayLine line)
{
    private const float Coming = 2, Going = 0.5f; // seconds of a screen
    private const float Rising = 0.2f; // seconds until a button has come up again
    private const float Rim = 3; // pixels from the edge of a control

    private static readonly Vector2 Off = new(-100);
    private static readonly Vector2[] Sides = [default, -Vector2.UnitX, Vector2.UnitX, -Vector2.UnitY, Vector2.UnitY];

    private readonly Hand _hand = new(stage);
    private readonly HashSet<SceneObject> _pressed = [];

    private Pointer Pointer => stage.World.Interface.Pointer;

    public static void Teach(PlayWords words) => words.Line("press-all", line =>
    {
        var least = (int)line.Amount(0, "how many there are at least");
        line.EndsAfter(1);
        return stage => new PressWords(stage, line).PressScreens(least);
    });

    private IEnumerable PressScreens(int least)
    {
        foreach (var frame in PressShown()) yield return frame;
        foreach (var screen in stage.World.All<UIRootElementMono>())
        {
            if (screen.IsDisplaying || screen.LiveCycle == RootElementLifeCycleType.Permanent) continue;
            ScreenWords.Show(screen);
            foreach (var frame in _hand.Wait(Coming)) yield return frame;
            foreach (var frame in PressShown()) yield return frame;
            screen.Hide();
            foreach (var frame in _hand.Wait(Going)) yield return frame;
        }
        if (_pressed.Count < least) throw line.Wrong($"{least} things to press", $"{_pressed.Count}");
    }

    private IEnumerable PressShown()
    {
        foreach (var control in Pointer.Frame.FindControls().ToArray())
        {
            if (!control.Object.Has<IClick>(out _) || !_pressed.Add(control.Object)) continue;
            foreach (var side in Sides)
                foreach (var frame in Press(control, side)) yield return frame;
        }
    }

    private IEnumerable Press(Rectangle control, Vector2 side)
    {
        var list = control.Object.FindAbove<Scroll>();
        if (!Pointer.IsReachable(control)) list?.Show(control);
        foreach (var frame in _hand.Wait(Rising)) yield return frame;
        var box = control.OnWindow;
        if (control.Object.Has<Face>(out _)) box = box with { Height = box.Height * (1 + Skin.LipOf(control.Box) / control.Box.Height) };
        var point = box.Middle + side * (box.Size / 2 - new Vector2(Rim));
        if (!IsOn(control, point)) yield break; // something lies over it there
        foreach (var frame in ScreenLines.Hold(stage, point)) yield return frame;
        if (Pointer.Meant?.Object != control.Object)
            throw line.Wrong($"{control.Object.Path} to be pressed at {point}", Pointer.Meant?.Object.Path ?? "nothing");
        stage.World.Input.Feed(new(InputKind.PointerMoved, Off));
        yield return null;
        if (Pointer.Meant != null) throw line.Wrong($"{control.Object.Path} to be spared by who slides off", "a click");
        stage.World.Input.Feed(new(InputKind.PointerUp, Off));
        yield return null;
        list?.Halt();
    }

    private bool IsOn(Rectangle control, Vector2 point)
    {
        for (var hit = Pointer.At(point)?.Object; hit != null; hit = hit.Parent)
            if (hit == control.Object) return true;
        return false;
    }
}
