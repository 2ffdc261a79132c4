using System.Numerics;
using static Engine.Flattening;

namespace Engine;

// How upright bodies get past what is solid.
public sealed partial class Space
{
    private const int MostPushes = 4;
    private const float MostOfIt = 0.7f; // a share of a way

    private readonly List<Collider> _walls = [];

    /// <summary>
    /// Moves an upright body over the ground. It slides along what is higher than a step, and what is lower it climbs. The
    /// height of the result is that of the ground or step below it.
    /// </summary>
    internal Vector3 Slide(Vector3 from, Vector2 way, in BodySize size, uint mask)
    {
        Refresh();
        var spot = Flat(from);
        var reach = new Vector2(size.Radius + way.Length());
        _walls.Clear();
        _solids.Collect(spot - reach, spot + reach, _walls);
        var steps = (int)(way.Length() / (size.Radius / 2)) + 1;
        for (var i = 0; i < steps; i++)
        {
            var next = Push(spot + way / steps, from.Y, size, mask, out var isFree);
            if (!isFree && Push(spot, from.Y, size, mask, out _) == spot) break; // wedged in: better to stay than to pass through
            spot = KeepOnGround(spot, next, size.Radius);
        }
        return new(spot.X, Support(spot, from.Y, size, mask), spot.Y);
    }

    /// <summary>Whether an upright body gets so far in a straight line, or nearly: it may slide past corners.</summary>
    internal bool GetsOn(Vector3 from, Vector3 way, float metres, in BodySize size, uint mask) =>
        Vector3.Dot(Slide(from, Flat(way) * metres, size, mask) - from, way) > MostOfIt * metres;

    private Vector2 Push(Vector2 spot, float feet, in BodySize size, uint mask, out bool isFree)
    {
        for (var round = 0; round < MostPushes; round++)
        {
            isFree = true;
            foreach (var wall in _walls)
            {
                if ((wall.Layer & mask) == 0 || wall.Form.Top <= feet + size.Step || wall.Form.Bottom >= feet + size.Height) continue;
                var away = wall.Form.Away(spot);
                var distance = away.Length();
                if (distance >= size.Radius - 1e-4f) continue;
                if (distance > 1e-5f) spot += away * (size.Radius / distance - 1);
                else
                {
                    var wayOut = wall.Form.WayOut(spot);
                    spot += wayOut + Vector2.Normalize(wayOut + new Vector2(1e-6f, 0)) * size.Radius;
                }
                isFree = false;
            }
            if (isFree) return spot;
        }
        isFree = false;
        return spot;
    }

    private Vector2 KeepOnGround(Vector2 from, Vector2 to, float radius)
    {
        if (Ground is not { } ground) return to;
        to = Vector2.Clamp(to, ground.Low + new Vector2(radius), ground.High - new Vector2(radius));
        if (ground.IsWalkable(to.X, to.Y) || !ground.IsWalkable(from.X, from.Y)) return to;
        return ground.IsWalkable(to.X, from.Y) ? new(to.X, from.Y) : ground.IsWalkable(from.X, to.Y) ? new(from.X, to.Y) : from;
    }

    private float Support(Vector2 spot, float feet, in BodySize size, uint mask)
    {
        var height = HeightAt(new(spot.X, 0, spot.Y));
        foreach (var wall in _walls)
            if ((wall.Layer & mask) != 0
                && wall.Form.Top <= feet + size.Step
                && wall.Form.Top > height
                && wall.Form.Away(spot).LengthSquared() < size.Radius * size.Radius / 4)
                height = wall.Form.Top;
        return height;
    }
}
