using Content.Interface;
using Content.Templates;

namespace Content.Plays;

/// <summary>Where the arrow is drawn on the window, against where its goal is.</summary>
internal sealed class ArrowSight(World world, SceneObject goal)
{
    private const float Arrived = 4, Side = 0.7f, Height = 1; // metres
    private const float Close = 0.15f, Hidden = 0.06f, Edge = 0.22f, BesideCounter = 0.52f, Beside = 0.38f; // of the window's height
    private const float Aside = 40; // degrees

    private readonly Vector2 _window = world.Input.Size;
    private readonly Camera _camera = world.Views.Camera!;

    /// <summary>What a player would say against it.</summary>
    public string? FindFault()
    {
        var isNear = Vector3.Distance(world.Find<Player>()!.Transform.Position, goal.Position) < Arrived;
        if (world.Find<ShyArrow>() is not { IsWorking: true, IsShown: true } arrow) return isNear ? null : "there is no arrow";
        if (world.Find<GroundLine>() is { Count: > 1 } line && Vector3.Distance(line.Points[^1], goal.Position) > Arrived) return "the line leads elsewhere";
        var (tip, way) = (arrow.Tip, Direction(arrow.Turn));
        if (!new Rect(0, 0, _window.X, _window.Y).Contains(tip)) return "the arrow is out of the picture";
        var box = arrow.Corner is { } corner ? BoxOf(corner) : FindBox();
        var apart = Vector2.Distance(tip, Vector2.Clamp(tip, new(box.X, box.Y), new(box.Right, box.Bottom))) / _window.Y;
        if (IsOnRoof(arrow)) return "it points at the roof behind which the goal is";
        var pastIt = Angle(box.Middle - (tip - way * Close * _window.Y), way);
        var trail = new SeenLine();
        trail.See(_camera, world.Find<GroundLine>() is { } ground ? ground.Points : [], arrow.Corner);
        var isOnLine = IsOn(trail, tip - way * Close * _window.Y / 2, way);
        if (apart < Close && pastIt < Aside) return isOnLine || !PointsBack(way) ? null : "it points one way, and the line sets out the other way";
        if (IsSeen(box.Middle)) return $"its tip is {100 * apart:0} % of the picture away from what is seen, and points {pastIt:0} degrees past that";
        if (isOnLine) return null;
        if (trail.Length > Beside * _window.Y && Vector2.Distance(tip, trail.At(0)) > Beside * _window.Y) return "it stands far from where the line leads";
        var pastWay = Angle(FindWay(), way);
        if (pastWay > Aside && !(pastIt < Aside && IsAtBorder(box.Middle))) return $"it points {pastWay:0} degrees past the way to what is out of the picture";
        var toEdge = MathF.Min(MathF.Min(tip.X, _window.X - tip.X), MathF.Min(tip.Y, _window.Y - tip.Y)) / _window.Y;
        var isAtCounter = world.Find<HudEdges>()?.Touches(Rect.Around(tip, 0, 0).Grow(Close * _window.Y)) == true; // which keeps it from the edge
        var isAtEdge = toEdge < Edge || isAtCounter || Vector2.Distance(tip, box.Middle) < BesideCounter * _window.Y;
        return isAtEdge ? null : "it stands in the middle, and the goal is out of the picture";
    }

    /// <summary>To the left, say, at what lies behind a hedge, while the way there begins to the right. From above it only means the spot.</summary>
    private bool PointsBack(Vector2 way)
    {
        const float FewSteps = 3, Back = 140; // metres and degrees
        if (way.Y > 0.5f || world.Find<GroundLine>() is not { Count: > 1 } line) return false;
        var next = 1;
        while (next < line.Count - 1 && Vector3.Distance(line.Points[0], line.Points[next]) < FewSteps) next++;
        var (from, to) = (line.Points[0], line.Points[next]);
        return Vector3.Distance(from, to) >= FewSteps && Angle(_camera.ToScreen(to).AsVector2() - _camera.ToScreen(from).AsVector2(), way) > Back;
    }

    /// <summary>It says what the guide line says beside it.</summary>
    private bool IsOn(SeenLine line, Vector2 middle, Vector2 way)
    {
        const float Stride = 0.02f, Breadth = 0.03f; // of the window's height
        for (var back = 0f; back < line.Length; back += Stride * _window.Y)
            if (Vector2.Distance(line.At(back), middle) < Breadth * _window.Y)
                return Angle(line.At(back - Close / 2 * _window.Y) - line.At(back + Close / 2 * _window.Y), way) < Aside;
        return false;
    }

    /// <summary>The guide line may lead round something.</summary>
    private Vector2 FindWay()
    {
        if (world.Find<GroundLine>() is { } line && PictureExit.Find(_camera, line.Points) is { } exit) return exit * _window;
        var there = _camera.Object.ToLocal(goal.Position);
        return new(there.X, -there.Y);
    }

    private static Vector2 Direction(float turn)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
        return new(sin, cos);
    }

    private static float Angle(Vector2 way, Vector2 other) =>
        float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(Vector2.Normalize(way), Vector2.Normalize(other)), -1, 1)));

    /// <summary>What just comes into the window is as good as out of it.</summary>
    private bool IsSeen(Vector2 point) =>
        new Rect(0, 0, _window.X, _window.Y).Grow(-Hidden * _window.Y).Contains(point)
        && world.Find<HudEdges>()?.Touches(Rect.Around(point, 0, 0).Grow(Hidden * _window.Y)) != true;

    /// <summary>Then both are right: to point at it, and along the way to it.</summary>
    private bool IsAtBorder(Vector2 point) => new Rect(0, 0, _window.X, _window.Y).Grow(Hidden * _window.Y).Contains(point);

    private bool IsOnRoof(ShyArrow arrow) => !arrow.Corner.HasValue && IsSeen(FindBox().Middle)
        && world.Views.FindHouse(_camera.Object.Position, goal.Position + Vector3.UnitY * Height / 2) != null;

    /// <summary>Behind a house it is the corner that matters.</summary>
    private Rect BoxOf(Vector3 spot) => Rect.Around(_camera.ToScreen(spot).AsVector2(), 0, 0);

    /// <summary>The goal, with the price over it if that is seen.</summary>
    private Rect FindBox()
    {
        var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var x in (float[])[-Side, Side])
            foreach (var z in (float[])[-Side, Side])
                foreach (var y in (float[])[0, Height]) Take(goal.Position + new Vector3(x, y, z));
        foreach (var canvas in goal.All<Canvas>())
            if (canvas is { IsWorking: true, IsInWorld: true, Opacity: > 0.5f }) Take(canvas.Object.Position);
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);

        void Take(Vector3 point)
        {
            var seen = _camera.ToScreen(point).AsVector2();
            low = Vector2.Min(low, seen);
            high = Vector2.Max(high, seen);
        }
    }
}
