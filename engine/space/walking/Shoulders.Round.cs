using System.Numerics;

namespace Engine;

// Whom it goes round, and where. It turns no further from where it is steered than that takes.
internal sealed partial class Shoulders
{
    private const float Within = 0.15f; // metres: whoever stands before its nose
    private const float Slant = 0.4f; // the sine of an angle to somebody's flank: then he aims at one of its ends

    private readonly List<Bulk> _bypassed = []; // for whom it has changed its way
    private Vector2 _wanted;

    /// <summary>
    /// The way that leads past others whom it would run into within so many metres: round their nearer end, and along them once it touches them.
    /// </summary>
    public Vector2 GoRound(Vector2 way, float reach)
    {
        _wanted = way;
        _bypassed.Clear();
        if (way == default) return way;
        var nose = its.Front;
        foreach (var other in Crowd.Bulks)
        {
            if (!IsNear(other) || _passed.Contains(other)) continue;
            if (Segments.Gap(nose, nose + way * (Within + reach), other.Back, other.Front).Length() > Room(other)) continue;
            var past = Past(way, other, nose);
            if (past != way) _bypassed.Add(other);
            way = past;
        }
        return way;
    }

    private Vector2 Past(Vector2 way, Bulk other, Vector2 nose)
    {
        var outward = Outward(other, nose - other.Nearest(nose));
        return Vector2.Dot(way, outward) >= 0 ? way : Brush(other, nose, ChooseSide(other, nose, new(outward.Y, -outward.X)));
    }

    /// <summary>
    /// To the end of somebody at which its rider aims. Who rides straight at a flank is led to the nearer one, or to the other if there is only room
    /// past that. Whoever crosses is passed behind his tail, and nobody runs along with him.
    /// </summary>
    private Vector2 ChooseSide(Bulk other, Vector2 nose, Vector2 along)
    {
        var crosses = Vector2.Dot(other.Velocity, along);
        if (MathF.Abs(crosses) > Hardly) return -along * MathF.Sign(crosses);
        var aim = Vector2.Dot(_wanted, along);
        if (MathF.Abs(aim) > Slant) return along * MathF.Sign(aim);
        if (aim + Vector2.Dot(nose - other.Middle, along) / 2 < 0) along = -along;
        return !IsOpen(other, along) && IsOpen(other, -along) ? -along : along;
    }

    /// <summary>The way that just misses him on one side. Where it touches him already, it leads along him.</summary>
    private Vector2 Brush(Bulk other, Vector2 nose, Vector2 along)
    {
        var best = _wanted;
        var room = Room(other) + Berth;
        foreach (var end in (ReadOnlySpan<Vector2>)[other.Back, other.Front])
        {
            var to = end - nose;
            var length = to.Length();
            if (length <= room) return along;
            var (sine, cosine) = (room / length, MathF.Sqrt(1 - room * room / (length * length)));
            to /= length;
            var aside = new Vector2(to.Y, -to.X);
            if (Vector2.Dot(aside, along) < 0) aside = -aside;
            var way = to * cosine + aside * sine;
            if (Vector2.Dot(way, along) > Vector2.Dot(best, along)) best = way;
        }
        return best;
    }

    /// <summary>Whether it gets past somebody there: neither a hedge, nor a manger, nor the next in a queue is beside him.</summary>
    private bool IsOpen(Bulk other, Vector2 towards)
    {
        var reach = MathF.Abs(Vector2.Dot(other.Front - other.Middle, towards)) + Room(other);
        var past = other.Middle + towards * reach;
        return IsGround(past) && !IsTaken(past, but: other);
    }
}
