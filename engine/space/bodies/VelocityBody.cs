using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>A body that goes on at its velocity: it slides along walls and stays on the ground.</summary>
public sealed class VelocityBody : Component, IMover
{
    private const float Shrinks = 3; // metres a second, when it has turned its nose into a wall
    private const float Sinks = 5, LeastClimb = 1; // metres a second
    private const float Lately = 0.1f; // seconds
    private const float AboveStep = 0.1f; // where its ends feel for walls

    private Passerby? _figure;
    private Shoulders? _shoulders; // if it is long
    private bool _isBending, _givesWay;
    private float _waited; // seconds, with an end at a wall
    private float _sinceTouch, _pace; // seconds since a wall has pushed an end of it back, and metres a second of late
    private Vector3 _course; // where all that has led
    private (Vector3 Spot, Vector3 Ahead) _rested; // where it stands clear of walls, or cannot get out of them
    private float _round; // the side to which it has begun to turn right round

    public BodySize Size { get; init; } = new(0.5f, 2, 0.35f);

    /// <summary>How far it reaches ahead of its middle, if that is further than to its sides. Walls keep that off as well.</summary>
    public float Nose { get; init; }

    /// <summary>How far it reaches behind its middle, if that is further than to its sides. Where there is no room for both, the nose comes first.</summary>
    public float Rump { get; init; }

    /// <summary>Half of its width with what hangs on it. It keeps that off walls as well where it can choose.</summary>
    public float Flanks { get; init; }

    public uint Mask { get; init; } = Layers.Solid;

    /// <summary>After each move, what walls have left of it.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Held, it stays where others put it.</summary>
    public bool IsHeld
    {
        get;
        set
        {
            field = value;
            if (!value) return;
            Velocity = default;
            _isBending = false;
        }
    }

    /// <summary>Others have just pushed it aside while it stood.</summary>
    public bool IsPushed { get; private set; }

    /// <summary>Whether its nose would be in a wall, if it stood there and looked that way.</summary>
    public bool NoseMeets(Vector3 spot, Vector3 ahead) => Meets(spot, ahead, Nose, out _);

    /// <summary>Whether neither end of it would be.</summary>
    public bool Fits(Vector3 spot, Vector3 ahead) => !NoseMeets(spot, ahead) && !Meets(spot, -ahead, Rump, out _);

    /// <summary>Whether it gets on that way until there is so much room behind it, be it that it slides past something.</summary>
    public bool GetsOn(Vector3 way, float metres = 0) => World.Space.GetsOn(Object.Position, way, Nose + Size.Radius + metres, Size, Mask);

    /// <summary>
    /// The way that it gets on best when it wants to go ahead: round what stands there, with some room for its flanks if there is any.
    /// Straight at a wall it stays the same.
    /// </summary>
    public Vector3 FeelAhead(Vector3 ahead, float reach)
    {
        const float LeastGain = 0.3f, Price = 0.1f; // of the reach
        const float Touch = 0.02f; // metres
        var narrow = Feel(ahead * reach, Size.Radius);
        var wide = Feel(ahead * reach, MathF.Max(Flanks, Size.Radius));
        var gain = narrow - wide;
        var isOnlyCloser = gain.Length() < Flanks - Size.Radius + Touch; // to a wall along which it would slide either way
        var way = Vector3.Dot(gain, ahead) > Price * reach && !isOnlyCloser ? narrow : wide;
        return Vector3.Dot(way, ahead) > LeastGain * reach ? Vector3.Normalize(way) : ahead;
    }

    /// <summary>Whether the rest of it gets on that way to where there is room for its nose, too, whatever stands beyond.</summary>
    public bool GetsPast(Vector3 way)
    {
        const float Reach = 2, Clearly = 0.6f; // metres
        var step = Feel(way * Reach, Size.Radius);
        return step.Length() > Clearly && step.Length() - DepthAt(Object.Position + step, Vector3.Normalize(step), Nose) > Clearly;
    }

    /// <summary>The way past whom it would run into so soon.</summary>
    public Vector3 GoRound(Vector3 way, float reach) => _shoulders?.GoRound(Flat(way), reach) is { } past ? new(past.X, 0, past.Y) : way;

    /// <summary>Degrees to turn. Right round, it turns to the side where its ends sweep over less, and does not change its mind.</summary>
    public float Swing(float degrees)
    {
        const float RightRound = 110, Clearly = 0.3f; // degrees, and metres
        if (MathF.Abs(degrees) < RightRound)
        {
            _round = 0;
            return degrees;
        }
        var side = MathF.Sign(degrees);
        var other = degrees - side * Angles.PerTurn;
        if (_round == 0) _round = Sweep(other) < Sweep(degrees) - Clearly ? -side : side;
        return _round == side ? degrees : other;
    }

    /// <summary>
    /// Where it may look next when it turns: an end that would swing into a wall waits until the body has been pushed off that. For no longer
    /// than a moment, so that it is never held. Where it does not get on anyway it stays as it is, and is not pushed back by what it turns to.
    /// </summary>
    public Quaternion Turn(Quaternion wanted, float seconds, bool getsOn)
    {
        const float Touch = 0.15f, Longest = 0.5f; // metres, as much as pushes it off, and seconds
        var ahead = Vector3.Transform(Vector3.UnitZ, wanted);
        var (nose, rump) = (DepthAt(ahead, Nose), DepthAt(-ahead, Rump));
        var isFree = MathF.Max(nose, rump) <= Touch || MathF.Max(nose, rump) <= MathF.Max(DepthAt(Object.Forward, Nose), DepthAt(-Object.Forward, Rump));
        var isShutIn = nose > 0 && rump > 0; // and would never get round
        if (isFree) _waited = MathF.Max(0, _waited - seconds);
        if (isFree || isShutIn || getsOn && _waited > Longest) return wanted;
        _waited += seconds;
        return Object.Rotation;
    }

    /// <summary>Though it stands, a wall may push an end of it off with the next move.</summary>
    public void GiveWay() => _givesWay = true;

    /// <summary>Where one of its ends has caught, it is let go until both are free again, and for a moment at least: else it would catch again.</summary>
    public void Bend() => _isBending = true;

    protected override void OnEnabled()
    {
        if (Object.Find<Bulk>() is { } bulk) _shoulders ??= new(bulk);
        World.Space.Join(this);
        World.Space.Crowd.Join(_figure ??= new(Object, Object.Find<Bulk>()?.Radius ?? Size.Radius), isSteered: true);
    }

    protected override void OnDisabled()
    {
        World.Space.Leave(this);
        World.Space.Crowd.Leave(_figure!);
    }

    void IMover.Move(float seconds)
    {
        if (IsHeld) return;
        var from = Object.Position;
        var wish = Flat(Velocity) * seconds;
        var step = _shoulders?.Push(wish, seconds) ?? wish;
        IsPushed = wish == default && step != default;
        if (wish == default && !IsPushed && !_givesWay)
        {
            StepOut(from, seconds);
            return;
        }
        _givesWay = false;
        var to = World.Space.Slide(from, step, Size, Mask);
        var free = to;
        if (_isBending) _isBending = _sinceTouch < Lately || !Fits(to, Object.Forward);
        else if (Meets(to, Object.Forward, Nose, out var wall)) to = BackOff(to, wall, Nose, (Velocity.Length() + Shrinks) * seconds);
        else if (Meets(to, -Object.Forward, Rump, out wall)) to = BackOff(to, wall, Rump, Shrinks * seconds);
        _sinceTouch = to == free ? _sinceTouch + seconds : 0;
        Velocity = FindHeadway(new((to.X - from.X) / seconds, 0, (to.Z - from.Z) / seconds));
        _shoulders?.Note(Flat(Velocity), seconds);
        to.Y = MathF.Max(from.Y - Sinks * seconds, MathF.Min(to.Y, from.Y + MathF.Max(LeastClimb, Velocity.Length()) * seconds));
        Object.Position = to;
    }

    /// <summary>Where it has come to rest with its chest or its hindquarters in a wall, or has turned them into one, it steps out, but into nobody.</summary>
    private void StepOut(Vector3 here, float seconds)
    {
        const float Chest = 0.6f, HindLegs = 0.4f; // metres from its middle
        if (_shoulders == null || _rested == (here, Object.Forward)) return;
        _rested = (here, Object.Forward);
        var way = Shortfall(here, Object.Forward * Chest);
        if (way == default) way = Shortfall(here, -Object.Forward * HindLegs);
        if (way == default) return;
        var to = World.Space.Slide(here, way * MathF.Min(1, Shrinks * seconds / way.Length()), Size, Mask);
        if (!Object.Get<Bulk>().MeetsOther(to, Object.Forward)) Object.Position = to;
    }

    /// <summary>By how much walls keep an end of it from where it would be.</summary>
    private Vector2 Shortfall(Vector3 here, Vector3 way)
    {
        const float Touch = 0.01f; // metres
        var missing = Flat(World.Space.Slide(here, Flat(way), Size, Mask) - here - way);
        return missing.Length() < Touch ? default : missing;
    }

    /// <summary>An end that catches and comes free in turn makes it tremble on the spot, which gets it nowhere.</summary>
    private Vector3 FindHeadway(Vector3 velocity)
    {
        const float Fresh = 0.2f, Trembling = 0.5f; // shares of a step and of its pace
        _course = Vector3.Lerp(_course, velocity, Fresh);
        _pace = float.Lerp(_pace, velocity.Length(), Fresh);
        return _sinceTouch < Lately && _course.Length() < Trembling * _pace ? _course : velocity;
    }

    /// <summary>How deep an end of it would be in a wall.</summary>
    private float DepthAt(Vector3 way, float reach) => DepthAt(Object.Position, way, reach);

    private float DepthAt(Vector3 spot, Vector3 way, float reach) => Meets(spot, way, reach, out var wall) ? reach - wall.Distance : 0;

    /// <summary>Metres by which its ends would be in walls and in others on the way round, all together.</summary>
    private float Sweep(float degrees)
    {
        const float Step = 30; // degrees
        var depth = 0f;
        for (var turned = Step; turned < MathF.Abs(degrees); turned += Step)
        {
            var ahead = Vector3.Transform(Object.Forward, Angles.Turn(0, MathF.CopySign(turned, degrees), 0));
            depth += MathF.Max(DepthAt(ahead, Nose), DepthAt(-ahead, Rump)) + (_shoulders?.DepthAt(ahead) ?? 0);
        }
        return depth;
    }

    private Vector3 Feel(Vector3 way, float radius) =>
        (World.Space.Slide(Object.Position, Flat(way), Size with { Radius = radius }, Mask) - Object.Position) with { Y = 0 };

    private bool Meets(Vector3 spot, Vector3 way, float reach, out RayHit wall)
    {
        wall = default;
        return reach > Size.Radius && World.Space.Ray(spot + Vector3.UnitY * (Size.Step + AboveStep), way with { Y = 0 }, reach, out wall, Mask);
    }

    /// <summary>Straight away from the wall, so that whoever comes at a slant slides along it.</summary>
    private Vector3 BackOff(Vector3 spot, in RayHit wall, float reach, float most)
    {
        var depth = (reach - wall.Distance) * MathF.Abs(Vector3.Dot(wall.Normal, Object.Forward));
        return World.Space.Slide(spot, Flat(wall.Normal) * MathF.Min(depth, most), Size, Mask);
    }
}
