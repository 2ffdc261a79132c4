using System.Numerics;

namespace Engine;

// Where walkers stand when a long body is where they are, or where they want to go.
internal sealed partial class Crowd
{
    private const float Deep = 0.48f; // metres from its spine, where one would stand in it

    /// <summary>
    /// Where to stand beside a long body that has come to stand on somebody's goal: as near to that as there is room. Nothing while the goal is free.
    /// </summary>
    public Vector2? FindBeside(Vector2 goal, Passerby one)
    {
        const float Farthest = 1; // metres
        foreach (var bulk in _bulks)
        {
            if (bulk.Rested <= Settling || IsFarOff(bulk, goal) || bulk.Object == one.Object) continue;
            var nearest = bulk.Nearest(goal);
            if (Vector2.Distance(nearest, goal) >= Deep) continue;
            var side = bulk.SideOf(goal) * (bulk.Radius + one.Radius + Touch);
            foreach (var spot in (ReadOnlySpan<Vector2>)[nearest + side, nearest - side])
                if (Vector2.Distance(spot, goal) < Farthest && space.Ways.IsFreeNow(spot)) return spot;
        }
        return null;
    }

    /// <summary>
    /// The way out of a long body for who has to wait for others in it: straight aside, or else along it to its nearer end. Nothing if he is in none, or
    /// walls keep him there.
    /// </summary>
    public Vector2? LeadOut(Passerby one)
    {
        const float Stride = 0.3f, Little = 0.05f, Slant = 60, Along = 90; // metres, and degrees along a wall and along its flank
        foreach (var bulk in _bulks)
        {
            if (IsFarOff(bulk, one.Spot) || bulk.Object == one.Object) continue;
            var away = one.Spot - bulk.Nearest(one.Spot);
            if (away.Length() > bulk.Radius + one.Radius - Little) continue;
            var outward = away == default ? bulk.SideOf(one.Spot) : Vector2.Normalize(away);
            var end = Vector2.Dot(Turn(outward, Along), one.Spot - bulk.Middle) < 0 ? -Along : Along;
            foreach (var angle in (ReadOnlySpan<float>)[0, Slant, -Slant, end, -end])
                if (Turn(outward, angle) is var way && space.Ways.IsFreeNow(one.Spot + way * Stride)) return way;
        }
        return null;
    }

    /// <summary>Whether a long body stands across his way, within the next metres.</summary>
    public bool IsBarred(Passerby one, Vector2 way, float length)
    {
        const float Farthest = 3; // metres
        var end = one.Spot + way * MathF.Min(length, Farthest);
        foreach (var bulk in _bulks)
            if (!bulk.IsMoving && !IsFarOff(bulk, one.Spot) && bulk.Object != one.Object
                && Segments.Gap(one.Spot, end, bulk.Back, bulk.Front).Length() < Deep) return true;
        return false;
    }

    private static bool IsFarOff(Bulk bulk, Vector2 spot) => Vector2.DistanceSquared(bulk.Middle, spot) > FarOff * FarOff;
}
