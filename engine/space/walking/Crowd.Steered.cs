using System.Numerics;

namespace Engine;

// Whoever is steered goes where he likes, and quicker than others. They get out of his way in good time.
internal sealed partial class Crowd
{
    private const float Notice = 0.7f, Slowest = 1; // seconds until he is there, and metres a second
    private const float Air = 0.06f; // metres between them
    private const float Length = 0.9f; // metres from the middle of a horse to its ends

    private readonly List<Passerby> _steered = [];

    /// <summary>
    /// Straight out of the way of somebody who is steered at one, to the side on which there is room; nothing if nobody is, or if it is too late.
    /// </summary>
    public Vector2? Dodge(Passerby one, float pace)
    {
        foreach (var other in _steered)
        {
            var speed = other.Velocity.Length();
            if (speed < Slowest || other.Object == one.Object) continue;
            var way = other.Velocity / speed;
            var right = new Vector2(way.Y, -way.X);
            var from = one.Spot - other.Spot;
            var ahead = Vector2.Dot(from, way);
            var off = Vector2.Dot(from, right);
            var room = one.Radius + other.Radius + Air;
            if (ahead < -Length || ahead > Length + speed * Notice || MathF.Abs(off) >= room) continue;
            if (one.Dodges == 0) one.Dodges = off < 0 ? -1 : 1;
            for (var tries = 0; tries < 2; tries++)
            {
                var left = room - off * one.Dodges;
                var isInTime = left < room || left / pace < (ahead - Length) / speed;
                if (isInTime && IsFree(one.Spot, right * (one.Dodges * left))) return right * one.Dodges;
                one.Dodges = -one.Dodges;
            }
        }
        one.Dodges = 0;
        return null;

        bool IsFree(Vector2 spot, Vector2 step) =>
            space.Ways.IsFreeNow(spot + step / 2) && space.Ways.IsFreeNow(spot + step) && !LeadsIntoHorse(one, spot + step);
    }

    /// <summary>Who stands in one already may step out of it to any side.</summary>
    private bool LeadsIntoHorse(Passerby one, Vector2 to)
    {
        foreach (var bulk in _bulks)
        {
            if (bulk.Object == one.Object || Vector2.DistanceSquared(bulk.Middle, to) > FarOff * FarOff) continue;
            var apart = Vector2.Distance(bulk.Nearest(to), to);
            if (apart < bulk.Radius + one.Radius && apart < Vector2.Distance(bulk.Nearest(one.Spot), one.Spot)) return true;
        }
        return false;
    }
}
