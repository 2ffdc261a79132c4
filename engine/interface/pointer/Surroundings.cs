using System.Numerics;

namespace Engine;

/// <summary>
/// What lies beside a control, as one sees it: after a row comes the next row, wherever in it its buttons lie, and a list goes on to its end. Only then
/// comes what lies beside the whole list.
/// </summary>
internal sealed class Surroundings
{
    private const float Askew = 2.5f; // what lies straight ahead counts as that much nearer
    private const float Overlap = 4; // pixels by which neighbours may cover each other
    private const float Elsewhere = 10_000; // pixels: one comes to such things only where there is nothing else

    private readonly HashSet<Rectangle> _holders = []; // all controls, and whatever they lie in

    /// <param name="controls">All that one can come to.</param>
    /// <param name="way">To the right or down, one unit long.</param>
    /// <param name="preferred">Is taken before another one that lies the same.</param>
    public Rectangle? FindNext(Rectangle control, IReadOnlyList<Rectangle> controls, Vector2 way, Rectangle? preferred)
    {
        _holders.Clear();
        for (var i = 0; i < controls.Count; i++)
            for (var one = controls[i]; one != null && _holders.Add(one);) one = one.Parent;
        for (var one = control; one.Parent is { } around; one = around)
        {
            if (FindNearest(one.OnWindow, around.Children, way, preferred, Elsewhere) is not { } beside) continue;
            if (Enter(beside, control.OnWindow, way, preferred) is { } next) return next;
        }
        return FindNearest(control.OnWindow, controls, way, preferred, within: way.X != 0 ? Elsewhere : float.PositiveInfinity);
    }

    /// <summary>The first control in it that one comes to.</summary>
    private Rectangle? Enter(Rectangle one, Rect from, Vector2 way, Rectangle? preferred)
    {
        if (FindNearest(from, one.Children, way, preferred, float.PositiveInfinity, besides: 0) is { } inner) return Enter(inner, from, way, preferred);
        foreach (var child in one.Children)
            if (_holders.Contains(child)) return null;
        return one;
    }

    /// <param name="besides">How much further away things are that lie rather beside the way than on it.</param>
    private Rectangle? FindNearest(
        Rect from, IReadOnlyList<Rectangle> things, Vector2 way, Rectangle? preferred, float within, float besides = Elsewhere)
    {
        Rectangle? nearest = null;
        for (var i = 0; i < things.Count; i++)
        {
            if (!_holders.Contains(things[i])) continue;
            var distance = Distance(from, things[i].OnWindow, way, besides);
            if (things[i] == preferred) distance--;
            if (distance < within) (nearest, within) = (things[i], distance);
        }
        return nearest;
    }

    private static float Distance(Rect from, Rect to, Vector2 way, float besides)
    {
        var (right, down) = (MathF.Max(to.X - from.Right, from.X - to.Right), MathF.Max(to.Y - from.Bottom, from.Y - to.Bottom)); // from edge to edge
        var between = to.Middle - from.Middle;
        var ahead = Vector2.Dot(between, way);
        var (apart, aside) = way.X != 0 ? (right, MathF.Max(down, 0)) : (down, MathF.Max(right, 0));
        if (ahead <= 0 || apart < -Overlap) return float.PositiveInfinity;
        var distance = ahead + Askew * aside + between.Length() / 100; // of equals the one in line
        return aside > ahead ? distance + besides : distance;
    }
}
