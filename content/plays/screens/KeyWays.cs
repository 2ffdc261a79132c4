/*
 * Checks a running world for trouble that somebody without a pointer would meet, and gives each
 * finding as a sentence. FindFaults asks the pointer's frame once for its controls and for the
 * neighbour of each in the four directions, then tests routes, columns and clickable things
 * against that table. FindFalseStart looks only at which control the frame holds now. Both leave
 * the world as they find it to whoever calls them, and report by path or name.
 */
using Content.Interface;

namespace Content.Plays;

/// <summary>What hands that stay on the keys find wrong with whatever is open.</summary>
internal static class KeyWays
{
    /// <summary>
    /// How far a step may overshoot its goal and still count as leading towards it.
    /// </summary>
    private const float Slack = 4; // pixels

    /// <summary>
    /// Index into Ways and so into each array of neighbours; the downward way has to stay first
    /// there.
    /// </summary>
    private const int Down = 0;

    private static readonly Vector2[] Ways = [Vector2.UnitY, -Vector2.UnitY, Vector2.UnitX, -Vector2.UnitX];

    public static IEnumerable<string> FindFaults(World world)
    {
        var frame = world.Interface.Pointer.Frame;
        Rectangle[] controls = [.. frame.FindControls()];
        // Neighbours are looked up again as keys of this table, so FindBeside has to answer with
        // members of controls or with null.
        var beside = controls.ToDictionary(static one => one, one => Ways.Select(way => frame.FindBeside(one, way)).ToArray());
        foreach (var from in controls)
            foreach (var to in controls)
                if (!Leads(beside, from, to)) yield return $"keys do not lead from {from.Object.Path} to {to.Object.Name} the way that it lies";
        // The pattern with var matches null too, so a row below that Down does not reach at all is
        // reported with an empty name. Moving within the control's own row is allowed.
        foreach (var from in controls)
            if (NextRow(from.Object, controls) is { } row && beside[from][Down] is var next && !IsOn(next?.Object, row)
                && !IsOn(next?.Object, RowOf(from.Object)!))
                yield return $"Down leads from {from.Object.Path} to {next?.Object.Name}, past {row.Path}";
        foreach (var target in world.All<IClick>())
            if (target is Component { IsWorking: true } and not CornerClicks and var one && IsMissed(one.Object))
                yield return $"{one.Object.Path} can be clicked, but keys do not come to it";
        foreach (var face in world.All<Face>())
            if (face.IsWorking && face.Object.Find<BaseButtonUI>() == null) yield return $"{face.Object.Path} looks like a button, and is none";

        // A control on the thing itself or on anything beneath it is enough for keys to come to
        // it.
        bool IsMissed(SceneObject one) =>
            world.Interface.Pointer.IsReachable(one.Rectangle) && !Array.Exists(controls, control => IsOn(control.Object, one));
    }

    /// <summary>What begins with something else than the screen shows or asks for.</summary>
    public static string? FindFalseStart(World world)
    {
        var frame = world.Interface.Pointer.Frame;
        // Without a chosen control, it is a fault only if there are controls to choose from.
        if (frame.Control is not { } first) return frame.FindControls().Count == 0 ? null : "no frame comes to those who use keys";
        var isConfirming = first.Object.All<Shortcut>().Exists(static key => key.Key is Key.Space or Key.Enter);
        var shown = frame.FindControls().Where(IsStart).ToList();
        return isConfirming || shown.Count == 0 || shown.Contains(first) ? null : $"the frame begins at {first.Object.Path}, not at {shown[0].Object.Name}";
    }

    /// <summary>What lies in a column, of rows or of single things.</summary>
    private static SceneObject? RowOf(SceneObject one) => one.Parent is not { } around ? null : around.Has<Column>(out _) ? one : RowOf(around);

    /// <summary>
    /// Siblings after the row that hold no control are skipped: in a column of row, caption, row,
    /// the first row leads to the third child. Null means no column above or no such sibling.
    /// </summary>
    private static SceneObject? NextRow(SceneObject control, Rectangle[] controls) => RowOf(control) is not { } row ? null
        : row.Parent!.Children.SkipWhile(one => one != row).Skip(1).FirstOrDefault(one => Array.Exists(controls, other => IsOn(other.Object, one)));

    /// <summary>He presses the keys for where it lies from here, and none leads past it.</summary>
    private static bool Leads(Dictionary<Rectangle, Rectangle?[]> beside, Rectangle from, Rectangle to)
    {
        HashSet<Rectangle> reached = [from];
        Queue<Rectangle> ahead = new(reached);
        // Searches breadth first; reached takes each control once, so circles end.
        while (ahead.TryDequeue(out var one) && one != to)
            for (var i = 0; i < Ways.Length; i++)
                if (beside[one][i] is { } next && IsTowards(one.OnWindow, next.OnWindow, to.OnWindow, Ways[i]) && reached.Add(next)) ahead.Enqueue(next);
        return reached.Contains(to);
    }

    /// <summary>
    /// The goal's middle must lie ahead, and next may not pass it. Going down to a goal at 200 to
    /// 240, a next at 100 to 140 has a gap of 60 and counts; one at 300 to 340 has -60 and does
    /// not.
    /// </summary>
    private static bool IsTowards(Rect from, Rect next, Rect to, Vector2 way) =>
        Vector2.Dot(to.Middle - from.Middle, way) > 0
        && (way.X != 0 ? Gap(next.X, next.Right, to.X, to.Right) * way.X : Gap(next.Y, next.Bottom, to.Y, to.Bottom) * way.Y) >= -Slack;

    /// <summary>From edge to edge, below zero if the second lies before the first.</summary>
    private static float Gap(float from, float to, float otherFrom, float otherTo) => otherFrom > to ? otherFrom - to : MathF.Min(otherTo - from, 0);

    private static bool IsOn(SceneObject? one, SceneObject other) => one != null && (one == other || IsOn(one.Parent, other));

    private static bool IsStart(Rectangle control)
    {
        for (var one = control.Object; one != null; one = one.Parent)
            if (one.Find<IFramed>() is { IsStart: true }) return true;
        return false;
    }
}
