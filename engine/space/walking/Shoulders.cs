using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// How a steered body that is a <see cref="Bulk"/> itself gets on among others: it has its whole length, goes round them, and takes a few
/// steps aside when it is pushed. Whoever has come nowhere for a moment is wedged, and passes through.
/// </summary>
internal sealed class Shoulders(Bulk its)
{
    private const float FarOff = 4; // metres between their middles, where they never touch
    private const float LongestPress = 0.5f, Wedged = 0.9f, Passing = 1; // seconds
    private const float Forgets = 0.3f; // seconds of pressing each second: short tries add up
    private const float Shy = 0.2f; // seconds of pressing, after which it no longer minds heads
    private const float Hardly = 0.8f; // metres a second
    private const float Detour = 0.25f; // what a second counts in which it goes along somebody
    private const float StepsAside = 1.3f, GivesWay = 3; // metres a second, standing and going
    private const float Within = 0.15f; // metres: whoever stands before its nose
    private const float Berth = 0.12f; // metres: who steps aside does so for this much more
    private const float Slant = 0.4f; // the sine of an angle to somebody's flank: then he aims at one of its ends

    private readonly List<Bulk> _touched = [], _passed = [];
    private readonly List<Bulk> _bypassed = []; // for whom it has changed its way
    private float _pressed, _passes; // seconds: for how long it has been held up, and will go through them
    private Vector2 _wanted;
    private bool _isStepping;

    private Crowd Crowd => its.World.Space.Crowd;

    /// <summary>
    /// The way that leads past others whom it would run into within so many metres: along them, and round their nearer end.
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

    /// <summary>How deep it would be in others if it looked that way.</summary>
    public float DepthAt(Vector3 ahead)
    {
        var (tail, nose) = its.EndsAt(its.Object.Position, ahead);
        var depth = 0f;
        foreach (var other in Crowd.Bulks)
            if (IsNear(other) && !_passed.Contains(other))
                depth = MathF.Max(depth, Room(other) - Segments.Gap(tail, nose, other.Back, other.Front).Length());
        return depth;
    }

    /// <summary>
    /// What others leave of a step, and what they add to it. They push nobody against a wall, which would lead him back along it. While it stands, only who
    /// stands in it pushes it out of himself.
    /// </summary>
    /// <param name="step">The one that it wants to take.</param>
    /// <param name="seconds">Since the last one.</param>
    public Vector2 Push(Vector2 step, float seconds)
    {
        _touched.Clear();
        if ((_passes -= seconds) <= 0) _passed.Clear();
        var (wish, berth) = (step, _isStepping ? Berth : 0);
        _isStepping = false;
        foreach (var other in Crowd.Bulks)
        {
            if (!IsNear(other) || wish == default && other.IsMoving) continue;
            var (away, depth) = DepthIn(other, withHeads: wish == default || _pressed < Shy);
            if (depth + berth <= 0) continue;
            if (_passed.Contains(other) && wish != default) continue;
            var outward = Outward(other, away);
            if (wish == default) outward = FindRoom(outward);
            _touched.Add(other);
            step -= outward * MathF.Min(0, Vector2.Dot(step, outward));
            if (wish != default && !HasRoom(outward)) continue;
            step += outward * Math.Clamp(depth + berth, 0, (wish == default ? StepsAside : GivesWay) * seconds);
            _isStepping |= wish == default;
        }
        return step;
    }

    /// <summary>Told after each move how it has got on. Only others count here, whatever walls do, and so do short tries.</summary>
    public void Note(Vector2 velocity, float seconds)
    {
        var isPressed = _wanted != default && _touched.Count + _bypassed.Count > 0 && Vector2.Dot(velocity, _wanted) < Hardly;
        _pressed = MathF.Max(0, _pressed + seconds * (!isPressed ? -Forgets : velocity.Length() < Hardly ? 1 : Detour));
        if (_pressed <= LongestPress || _pressed <= Wedged && !LeadsThrough(_wanted)) return;
        _pressed = 0;
        _passes = Passing;
        _passed.AddRange(_touched);
        _passed.AddRange(_bypassed); // the way round them may lead against a wall
    }

    private bool IsNear(Bulk other) => other != its && Vector2.DistanceSquared(other.Middle, its.Middle) < FarOff * FarOff;

    /// <summary>How much it shares with somebody, and which way it gets out of him.</summary>
    private (Vector2 Away, float Depth) DepthIn(Bulk other, bool withHeads)
    {
        var (away, heads) = (its.AwayFrom(other), its.HeadsAway(other));
        var (body, head) = (Room(other) - away.Length(), Bulk.HeadRoom - heads.Length());
        return withHeads && head > body ? (heads, head) : (away, body);
    }

    private float Room(Bulk other) => its.Radius + other.Radius;

    private Vector2 Outward(Bulk other, Vector2 away) => away == default ? other.SideOf(its.Middle) : Vector2.Normalize(away);

    /// <summary>
    /// Along somebody to the end of him at which its rider aims. Who rides straight at a flank is led to the nearer one, or to the other if there is only
    /// room past that.
    /// </summary>
    private Vector2 Past(Vector2 way, Bulk other, Vector2 nose)
    {
        var outward = Outward(other, nose - other.Nearest(nose));
        if (Vector2.Dot(way, outward) >= 0) return way;
        var along = new Vector2(outward.Y, -outward.X);
        var aim = Vector2.Dot(_wanted, along);
        if (MathF.Abs(aim) > Slant) return along * MathF.Sign(aim);
        if (aim + Vector2.Dot(nose - other.Middle, along) / 2 < 0) along = -along;
        return !IsOpen(other, along) && IsOpen(other, -along) ? -along : along;
    }

    /// <summary>Whether it gets past somebody there: neither a hedge, nor a manger, nor the next in a queue is beside him.</summary>
    private bool IsOpen(Bulk other, Vector2 towards)
    {
        var reach = MathF.Abs(Vector2.Dot(other.Front - other.Middle, towards)) + Room(other);
        var past = other.Middle + towards * reach;
        return IsGround(past) && !IsTaken(past, but: other);
    }

    /// <summary>Whoever only presses against somebody before a wall has nothing to pass through him for.</summary>
    private bool LeadsThrough(Vector2 way)
    {
        const float Nearest = 1, Farthest = 4, Stride = 0.5f; // metres
        for (var ahead = Nearest; ahead <= Farthest && IsGround(its.Middle + way * ahead); ahead += Stride)
            if (!IsTaken(its.Middle + way * ahead, but: its)) return true;
        return false;
    }

    private bool IsTaken(Vector2 spot, Bulk but)
    {
        foreach (var one in Crowd.Bulks)
            if (one != but && one != its && Vector2.Distance(one.Nearest(spot), spot) < Room(one)) return true;
        return false;
    }

    private bool IsGround(Vector2 spot) => its.World.Space.Ways.IsFreeNow(spot);

    /// <summary>Where it stands between somebody and a wall, it steps along that.</summary>
    private Vector2 FindRoom(Vector2 outward)
    {
        var along = new Vector2(outward.Y, -outward.X);
        foreach (var way in (ReadOnlySpan<Vector2>)[outward, along, -along])
            if (HasRoom(way)) return way;
        return outward;
    }

    private bool HasRoom(Vector2 way)
    {
        const float Step = 0.3f; // metres
        return IsGround(its.Middle + way * Step);
    }
}
