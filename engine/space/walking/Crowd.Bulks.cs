using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>What steered bodies do when they meet a <see cref="Bulk"/>.</summary>
internal sealed partial class Crowd
{
    private const float StepsAside = 2.2f; // metres a second
    private const float LongestPress = 0.5f, Touch = 0.02f; // seconds, metres
    private const float FarOff = 4; // metres from its middle, where no bulk reaches
    private const float Forgets = 0.3f; // seconds of pressing each second: short tries add up
    private const float Hardly = 0.8f, Detour = 0.25f; // metres a second, and what a second counts in which he gets on along somebody
    private const float Headway = 0.4f, AWhile = 0.5f; // metres, and seconds in which he has to make them: who trembles between two of them is held, too
    private const float Settling = 0.4f; // seconds: who stands for longer is gone round

    private const float OneBehindOther = 2.6f; // metres from the middle of a horse to that of the next one

    private readonly List<Bulk> _bulks = [];

    public List<Bulk> Bulks => _bulks;

    public void Join(Bulk bulk, Passerby front, Passerby back)
    {
        _bulks.Add(bulk);
        foreach (var end in (ReadOnlySpan<Passerby>)[front, back])
        {
            end.Appear();
            Join(end);
        }
    }

    public void Leave(Bulk bulk, Passerby front, Passerby back)
    {
        _bulks.Remove(bulk);
        space.Ways.Clear(bulk);
        Leave(front);
        Leave(back);
    }

    /// <summary>Whether a horse that goes the same way is just before this one, or is in it with its head further on.</summary>
    public bool IsBehindOther(Bulk horse, Vector2 heading)
    {
        foreach (var other in _bulks)
        {
            var way = other.Middle - horse.Middle;
            if (other.IsMoving && other != horse && way.Length() < OneBehindOther && Vector2.Dot(way, heading) > 0
                && Vector2.Dot(other.Front - other.Back, heading) > 0
                && MathF.Abs(Vector2.Dot(way, new(heading.Y, -heading.X))) < horse.Radius + other.Radius) return true;
        }
        return false;
    }

    /// <summary>
    /// What is left of a step beside long bodies: it is led along them, and who is walked into steps aside. Whoever has not come
    /// free after a moment is wedged, and passes through.
    /// </summary>
    public Vector2 Glide(Passerby one, Vector2 step, float seconds)
    {
        var spot = Flat(one.Object.Position);
        var isTouching = false;
        foreach (var bulk in _bulks)
        {
            if (Vector2.DistanceSquared(bulk.Middle, spot) > FarOff * FarOff || bulk.Object == one.Object) continue;
            var away = spot - bulk.Nearest(spot);
            var depth = bulk.Radius + one.Radius - away.Length();
            if (depth <= 0) continue;
            isTouching = true;
            if (one.Pressed > LongestPress) continue;
            var outward = away == default ? Flat(bulk.Object.Right) : Vector2.Normalize(away);
            step = Along(bulk, one, step, outward) + outward * Math.Clamp(depth - Touch, 0, StepsAside * seconds);
        }
        if (!isTouching) one.Pressed = MathF.Max(0, one.Pressed - Forgets * seconds);
        else if (step != default) one.Pressed = MathF.Min(one.Pressed + seconds * (GetsOn(one, spot, seconds) ? Detour : 1), LongestPress + Forgets);
        return step;
    }

    private static bool GetsOn(Passerby one, Vector2 spot, float seconds)
    {
        one.HeldFor += seconds;
        if (Vector2.Distance(spot, one.HeldAt) > Headway) (one.HeldAt, one.HeldFor) = (spot, 0);
        return one.Velocity.Length() >= Hardly && one.HeldFor < AWhile;
    }

    /// <summary>Walkers plan their ways round whoever has come to stand, until it moves on.</summary>
    private void Settle(Bulk one, float seconds)
    {
        one.Rested = one.IsMoving ? 0 : one.Rested + seconds;
        if (one.IsMoving) space.Ways.Clear(one);
        else if (one.Rested > Settling) space.Ways.Fill(one);
    }

    /// <summary>Keeps the length of a step that leads inward. Straight at a flank, it goes round the nearer end, unless only the other one has room.</summary>
    private Vector2 Along(Bulk bulk, Passerby one, Vector2 step, Vector2 outward)
    {
        if (Vector2.Dot(step, outward) >= 0) return step;
        var along = new Vector2(outward.Y, -outward.X);
        var length = step.Length();
        var wish = Vector2.Dot(step / length, along) + Vector2.Dot(Flat(one.Object.Position) - bulk.Middle, along) / 2;
        if (wish < 0) along = -along;
        return along * (HasRoomBeyond(bulk, one, along) || !HasRoomBeyond(bulk, one, -along) ? length : -length);
    }

    /// <summary>Whether one can get past the end to which a way along its flank leads, or at which one is already.</summary>
    private bool HasRoomBeyond(Bulk bulk, Passerby one, Vector2 way)
    {
        var end = bulk.Nearest(Flat(one.Object.Position));
        var isAtFlank = Vector2.Distance(end, bulk.Middle) < bulk.Reach - Touch;
        if (isAtFlank) end = Vector2.Dot(bulk.Front - bulk.Back, way) > 0 ? bulk.Front : bulk.Back;
        return space.Ways.IsFreeNow(end + way * (bulk.Radius + one.Radius));
    }
}
