/*
 * Finds controls by name on the canvases and works them with pointer events, as a mouse would.
 * Press scrolls to the control if it must, makes sure that it can be reached and hands it to
 * Click, which holds the pointer down and lets it go. Drag moves the pointer in even steps. The
 * values use the same Find, so they see just the controls that a press could find. Every search is
 * made when the line runs, on the screen of that moment.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>Lines that press what is on the screen, and values of what can be read there.</summary>
public static class ScreenLines
{
    private const float Holding = 0.12f; // seconds in which a finger lies on a button

    internal static void Teach(PlayWords words)
    {
        words.Line("press", line =>
        {
            var name = line.Word(0, "a control's name");
            line.EndsAfter(1);
            return stage => Press(stage, line, name);
        });
        words.Line("drag", line =>
        {
            var name = line.Word(0, "a control's name");
            var pixels = line.Amount(1, "pixels to the right");
            line.EndsAfter(2);
            return stage => Drag(stage, Find(stage, name) ?? throw line.Wrong($"a control {name} to drag", "none that can be seen"), pixels);
        });
        // A missing control is a plain "no" here, while width and text give null, which means that
        // there is no such thing.
        words.ValueOf("shown", (stage, name) => Find(stage, name) == null ? "no" : "yes");
        words.ValueOf("width", (stage, name) => Find(stage, name)?.OnWindow.Width.ToString("0", CultureInfo.InvariantCulture));
        words.ValueOf("text", (stage, name) => Find(stage, name)?.Object.FindBelow<Text>()?.Said);
    }

    /// <summary>A click in the middle, as a mouse would do it.</summary>
    private static IEnumerable Press(IPlayStage stage, PlayLine line, string name)
    {
        var control = Find(stage, name) ?? throw line.Wrong($"a control {name} to press", "none that can be seen");
        // Only a control that cannot be reached is scrolled to. The frame after it lets the list
        // take its new place.
        if (control.Object.FindAbove<Scroll>() is { } list && !stage.World.Interface.Pointer.IsReachable(control))
        {
            list.Show(control); // as a hand on the wheel would
            yield return null;
        }
        // Asked again, since something else may lie over the control. The message names what a
        // click in its middle would have met.
        if (!stage.World.Interface.Pointer.IsReachable(control))
            throw line.Wrong(
                $"{name} to be free",
                $"{stage.World.Interface.Pointer.At(control.OnWindow.Middle)?.Object.Path ?? "nothing that answers"} over it");
        foreach (var frame in Click(stage, control)) yield return frame;
    }

    public static IEnumerable Click(IWorldStage stage, Rectangle control)
    {
        // The point is taken once. If the control moves while it is held, the pointer stays where
        // it was.
        var point = control.OnWindow.Middle;
        foreach (var frame in Hold(stage, point)) yield return frame;
        stage.World.Input.Feed(new(InputKind.PointerUp, point));
        yield return null;
    }

    /// <summary>Presses there, and lets as much time pass as a hand does until it lets go.</summary>
    public static IEnumerable Hold(IWorldStage stage, Vector2 point)
    {
        // The pointer arrives a frame before it goes down, so that the control can notice it
        // first.
        stage.World.Input.Feed(new(InputKind.PointerMoved, point));
        yield return null;
        stage.World.Input.Feed(new(InputKind.PointerDown, point));
        // At 60 frames a second this takes 8 frames, as 7 make only 0.117 s. The pointer is still
        // down at the end: the caller has to feed PointerUp, as Click does.
        for (var held = 0f; held < Holding; held += stage.World.Clock.RealDelta) yield return null;
    }

    private static IEnumerable Drag(IWorldStage stage, Rectangle control, float pixels)
    {
        const int Steps = 10;
        var start = control.OnWindow.Middle;
        stage.World.Input.Feed(new(InputKind.PointerMoved, start));
        stage.World.Input.Feed(new(InputKind.PointerDown, start));
        for (var step = 1; step <= Steps; step++)
        {
            yield return null;
            // Each place is worked out from the start, so rounding does not add up. For 50 pixels
            // the pointer moves 5 in each of ten frames; a negative number goes to the left.
            stage.World.Input.Feed(new(InputKind.PointerMoved, start with { X = start.X + pixels * step / Steps }));
        }
        yield return null;
        stage.World.Input.Feed(new(InputKind.PointerUp, start with { X = start.X + pixels }));
        yield return null;
    }

    /// <summary>The first with this name that can be seen.</summary>
    private static Rectangle? Find(IPlayStage stage, string name)
    {
        foreach (var canvas in stage.World.Interface.Canvases)
            if (Find(canvas.Object, name) is { } found) return found;
        return null;
    }

    private static Rectangle? Find(SceneObject one, string name)
    {
        // An inactive object, one with no width or one in a group without opacity hides everything
        // below it too.
        if (!one.IsActive || one.LocalScale.X == 0 || one.Find<Group>() is { Opacity: <= 0 }) return null;
        // An object with this name but without a Rectangle does not count, and the search goes on
        // among its children.
        if (one.Name == name && one.Find<Rectangle>() is { } rectangle) return rectangle;
        foreach (var child in one.Children)
            if (Find(child, name) is { } found) return found;
        return null;
    }
}
