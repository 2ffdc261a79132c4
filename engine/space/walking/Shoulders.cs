using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// How a steered body that is a <see cref="Bulk"/> itself gets on among others: it has its whole length, goes round them, and takes a few
/// steps aside when it is pushed. Whoever has come nowhere for a moment is wedged, and passes through.
/// </summary>
internal sealed partial class Shoulders(Bulk its)
{
    private const float FarOff = 4; // metres between their middles, where they never touch
    private const float LongestPress = 0.35f, Wedged = 0.6f, Passing = 1; // seconds
    private const float Forgets = 0.3f; // seconds of pressing each second: short tries add up
    private const float Fresh = 0.2f; // what the last step counts of its course
    private const float Shy = 0.2f; // seconds of pressing, after which it no longer minds heads
    private const float Hardly = 0.8f; // metres a second
    private const float Detour = 0.25f; // what a second counts in which it goes along somebody
    private const float StepsAside = 1.3f, GivesWay = 3; // metres a second, standing and going
    private const float Berth = 0.12f; // metres: who steps aside does so for this much more
    private const float Elbow = 0.3f; // metres, in which it turns away from them
    private const float Beside = 0.5f; // the least cosine between its right and the way to somebody at its side

    private readonly List<Bulk> _touched = [], _passed = [];
    private float _pressed, _passes; // seconds: for how long it has been held up, and will go through them
    private Vector2 _course; // metres a second that it has made of late: between two of them it may only tremble
    private bool _isStepping;

    private Crowd Crowd => its.World.Space.Crowd;

    /// <summary>There is somebody in its way, or at its side.</summary>
    public bool IsHeldUp => _touched.Count + _bypassed.Count > 0;

    /// <summary>Degrees to turn. Right round, it is the other way if somebody stands where its nose would swing.</summary>
    public float Swing(float degrees)
    {
        const float RightRound = 150;
        if (MathF.Abs(degrees) < RightRound) return degrees;
        var isBlocked = false;
        foreach (var other in Crowd.Bulks)
        {
            if (!IsNear(other) || _passed.Contains(other)) continue;
            var away = its.AwayFrom(other);
            if (away.Length() > Room(other) + Elbow) continue;
            var side = -Vector2.Dot(Outward(other, away), Flat(its.Object.Right));
            if (MathF.Abs(side) < Beside) continue;
            if (side > 0 != degrees > 0) return degrees; // there is somebody on either side, or none where it turns
            isBlocked = true;
        }
        return isBlocked ? degrees - MathF.CopySign(Angles.PerTurn, degrees) : degrees;
    }

    /// <summary>What others leave of a step, and what they add to it. They push nobody against a wall, which would lead him back along it.</summary>
    public Vector2 Push(Vector2 step, float seconds)
    {
        _touched.Clear();
        if ((_passes -= seconds) <= 0) _passed.Clear();
        var (wish, berth) = (step, _isStepping ? Berth : 0);
        _isStepping = false;
        foreach (var other in Crowd.Bulks)
        {
            if (!IsNear(other)) continue;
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

    /// <summary>Told after each move how it has got on.</summary>
    public void Note(Vector2 velocity, float seconds)
    {
        _course = Vector2.Lerp(_course, velocity, Fresh);
        var getsOn = _wanted == default || Vector2.Dot(_course, _wanted) >= Hardly;
        _pressed = MathF.Max(0, _pressed + seconds * (getsOn ? -Forgets : !IsHeldUp ? 0 : _course.Length() < Hardly ? 1 : Detour));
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
