namespace Content.Templates;

/// <summary>
/// Where on the window the arrow stands. It points down at a goal that is seen, or from another side if there is no room above that. For one that
/// is out of the picture it stands on the guide line and points along it, as far ahead as there is room, or else at the edge beside the line's end:
/// both always say the same. It stays where it is for as long as it can.
/// </summary>
/// <param name="isHidden">Whether a counter or button lies there.</param>
/// <param name="isTaken">Whether that or something else is there which the arrow had better not cover.</param>
internal sealed class ArrowStand(Func<Rect, bool> isHidden, Func<Rect, bool> isTaken)
{
    private const float Beside = 0.95f; // metres from the middle of a goal
    private const float Breadth = 1.1f, Margin = 0.12f, Rim = 0.03f; // all in lengths of the arrow
    private const float Slack = 0.3f, Plenty = 1, Stride = 0.25f;
    private const float FromRider = 1.6f; // at least, on the line
    private const float Near = 3; // the line's end, where it is clear that both mean the same

    private static readonly Vector2[] Ways = [Vector2.UnitY, Vector2.UnitX, -Vector2.UnitX, -Vector2.UnitY];
    private static readonly SeenLine NoLine = new();
    private static readonly float[] Asides = [0, 0.7f]; // metres from the middle of a goal towards that of the picture

    private Rect _window, _inner; // the latter for its middle, at the edge
    private float _length;
    private (Vector2 Way, Vector2 Aside)? _kept; // how it points at a goal that is seen; nothing at the edge
    private Vector2 _toMiddle = Vector2.One;
    private bool _isBehindCounter, _slidesOn, _isOnLine;

    /// <summary>In pixels.</summary>
    public Vector2 Tip { get; private set; }

    /// <summary>Where it points; y is down.</summary>
    public Vector2 Way { get; private set; } = Vector2.UnitY;

    public bool IsAtEdge => _kept == null;

    /// <param name="window">Its size in pixels.</param>
    /// <param name="length">Of the arrow.</param>
    /// <param name="goal">How it is seen.</param>
    /// <param name="line">That leads there on the ground, if there is one.</param>
    public void Find(Vector2 window, float length, in SeenGoal goal, SeenLine? line = null)
    {
        _window = new(0, 0, window.X, window.Y);
        _length = length;
        if (!IsSeen(goal) || !PointAt(goal, isTaken, Slack) && !PointAt(goal, isHidden, Slack / 2)) StandAside(goal, line ?? NoLine);
    }

    private bool IsSeen(in SeenGoal goal) => goal.Middle is { } middle && (IsFree(Around(middle), 0, isHidden) || IsFree(Around(goal.Face), 0, isHidden));

    /// <summary>So much of a goal has to be seen, and a little more of one that was not.</summary>
    private Rect Around(Vector2 point) => Rect.Around(point, 0, 0).Grow(Slack * _length * (IsAtEdge ? 1 : 0.5f));

    /// <summary>
    /// Above it if there is room, or else from a side. It leaves that only for plenty of room above: who stands beside the goal steps to and fro, and
    /// his picture moves with him.
    /// </summary>
    private bool PointAt(in SeenGoal goal, Func<Rect, bool> isInTheWay, float room)
    {
        var fromMiddle = goal.Middle!.Value - _window.Middle;
        _toMiddle = new(Side(fromMiddle.X, _toMiddle.X), Side(fromMiddle.Y, _toMiddle.Y));
        var stays = _kept is { } kept && PointFrom(goal, kept.Way, kept.Aside, isInTheWay, 0);
        if (stays && _kept == (Vector2.UnitY, default(Vector2))) return true;
        if (PointFrom(goal, Vector2.UnitY, default, isInTheWay, stays ? Plenty : room) || stays) return true;
        foreach (var one in Ways)
        {
            var way = one.X == 0 ? one : -one * _toMiddle.X; // there is more room on the inner side
            foreach (var aside in Asides)
                if (PointFrom(goal, way, Across(way) * _toMiddle * aside, isInTheWay, room)) return true;
        }
        return false;
    }

    private bool PointFrom(in SeenGoal goal, Vector2 way, Vector2 aside, Func<Rect, bool> isInTheWay, float room)
    {
        var isFromAbove = way == Vector2.UnitY; // then it only means the spot; otherwise it could contradict the line
        if (!isFromAbove && Vector2.Dot(way, goal.Course) < -Vector2.Dot(Across(way), Vector2.Abs(goal.Course))) return false;
        var tip = (isFromAbove ? goal.Top : goal.Middle!.Value - way * Beside * goal.Metre) + aside * goal.Metre;
        if (!IsFree(BoxAt(tip, way).Grow(room * _length), Margin, isInTheWay)) return false;
        (_kept, Way, Tip) = ((way, aside), way, tip);
        return true;
    }

    /// <summary>The side on which the middle of the picture lies. It is not changed for every step across that.</summary>
    private float Side(float away, float before) => MathF.Abs(away) < _length / 2 ? before : -MathF.Sign(away);

    private void StandAside(in SeenGoal goal, SeenLine line)
    {
        _kept = null;
        _inner = _window.Grow(-(0.5f + Rim) * _length);
        var slack = _isOnLine ? Slack : 0; // it stays there
        var back = FindSpotOn(line);
        _isOnLine = back <= (Near + slack) * _length;
        if (!_isOnLine)
        {
            StandAtEdge(goal);
            _isOnLine = back != null && Vector2.Distance(Tip, line.At(0)) > (Near - slack) * _length;
        }
        if (!_isOnLine || back is not { } spot) return;
        Way = WayAt(line, spot);
        Tip = line.At(spot) + Way * _length / 2;
    }

    /// <summary>Further back it would seem to mean what lies before it, so it rather covers a sign than that.</summary>
    private float? FindSpotOn(SeenLine line)
    {
        var end = line.Length - FromRider * _length;
        if (end <= 0 || FindRoom(line, 0, end, isHidden) is not { } far) return null;
        return FindRoom(line, far, MathF.Min(far + _length, end), isTaken) ?? far;
    }

    /// <summary>The furthest spot on the line where it has room, in pixels from the line's end.</summary>
    private float? FindRoom(SeenLine line, float from, float to, Func<Rect, bool> isInTheWay)
    {
        var (back, stride) = (from, Stride * _length);
        for (; !HasRoom(back); back += stride)
            if (back > to) return null;
        for (var halves = 0; halves < 6 && back > from; halves++) // or it would move by whole strides
        {
            stride /= 2;
            back += HasRoom(back - stride) ? -stride : 0;
        }
        return back;

        bool HasRoom(float back)
        {
            var (spot, way) = (line.At(back), WayAt(line, back));
            return float.IsFinite(way.X) && _inner.Contains(spot) && !isInTheWay(BoxAt(spot + way * _length / 2, way).Grow(Slack * _length));
        }
    }

    private Vector2 WayAt(SeenLine line, float back) => Vector2.Normalize(line.At(back - _length / 2) - line.At(back + _length / 2));

    /// <summary>Where one leaves the picture on the way to the goal, with its tip at the edge, so that it can mean nothing before that.</summary>
    private void StandAtEdge(in SeenGoal goal)
    {
        _isBehindCounter = goal.Middle is { } middle && _window.Grow((_isBehindCounter ? 0 : -Slack) * _length).Contains(middle);
        Way = _isBehindCounter ? goal.Way : goal.WayThere;
        var reach = MathF.Min(_inner.Width / 2 / MathF.Max(MathF.Abs(Way.X), 1e-3f), _inner.Height / 2 / MathF.Max(MathF.Abs(Way.Y), 1e-3f));
        var edge = _inner.Middle + Way * reach;
        if (_isBehindCounter) edge = _inner.Middle + Way * MathF.Min(reach, Vector2.Distance(_inner.Middle, goal.Middle!.Value));
        var spot = IsFreeAround(edge) ? edge : (_isBehindCounter ? null : Slide(edge)) ?? March(edge, -Way) ?? edge;
        Tip = spot + Way * _length / 2;
    }

    /// <summary>Along the edge, past the counters and buttons that lie there.</summary>
    private Vector2? Slide(Vector2 edge)
    {
        var isAtSide = MathF.Min(edge.X - _inner.X, _inner.Right - edge.X) < MathF.Min(edge.Y - _inner.Y, _inner.Bottom - edge.Y);
        var along = isAtSide ? Vector2.UnitY : Vector2.UnitX;
        if (March(edge, along) is not { } on) return March(edge, -along);
        if (March(edge, -along) is not { } back) return on;
        var isOnNearer = Vector2.Distance(edge, on) < Vector2.Distance(edge, back) + (_slidesOn ? 1 : -1) * _length / 2;
        _slidesOn = isOnNearer;
        return isOnNearer ? on : back;
    }

    /// <summary>To the first free spot that way.</summary>
    private Vector2? March(Vector2 from, Vector2 way)
    {
        var stride = way * Stride * _length;
        while (!IsFreeAround(from))
        {
            from += stride;
            if (!_inner.Grow(1).Contains(from)) return null;
        }
        for (var halves = 0; halves < 6; halves++) // or it would move by whole strides
        {
            stride /= 2;
            from += IsFreeAround(from - stride) ? -stride : default;
        }
        return from;
    }

    private bool IsFreeAround(Vector2 spot) => !isTaken(BoxAt(spot + Way * _length / 2, Way).Grow(Slack * _length));

    private bool IsFree(Rect box, float margin, Func<Rect, bool> isInTheWay)
    {
        var window = _window.Grow(-margin * _length);
        return window.Contains(new(box.X, box.Y)) && window.Contains(new(box.Right, box.Bottom)) && !isInTheWay(box);
    }

    private static Vector2 Across(Vector2 way) => Vector2.Abs(new(way.Y, way.X));

    private Rect BoxAt(Vector2 tip, Vector2 way)
    {
        var (along, across) = (Vector2.Abs(way) * _length, Across(way) * _length * Breadth);
        return Rect.Around(tip - way * _length / 2, MathF.Max(along.X, across.X), MathF.Max(along.Y, across.Y));
    }
}
