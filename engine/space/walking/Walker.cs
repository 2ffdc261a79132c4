using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>
/// Walks an object over free ground to where it is sent, around what is solid and around others. It never pushes anybody.
/// Where it looks is the business of its owner.
/// </summary>
public sealed class Walker : Component, IMover
{
    private const float SlipsPast = 0.8f, SecondLook = 0.5f; // seconds: for which it minds nobody then, and until it plans anew from a detour
    private const int LongDance = 3; // times its patience: some go to and fro between two detours
    private const float CloseBy = 0.6f, AtCorner = 0.05f; // metres: so near its goal it avoids nobody, and so near a corner it has passed it
    private const float Shared = 0.8f; // metres from a goal that are as good as the goal itself
    private const float Creeping = 0.05f; // metres a second that braking always leaves

    private readonly Way _way = new();
    private int _corner, _version;
    private float _speed, _waited, _turnedAside, _sincePlan, _sinceLook;
    private Vector3 _lastSeen, _longAgo;
    private int _looks;
    private bool _isOnWay;
    private Passerby? _figure;
    private Bulk? _horse; // if it is one itself
    private Vector2? _beside; // where it stands instead, while a horse is on its goal

    /// <summary>Its top speed.</summary>
    public float Speed { get; set; } = 2;

    public float Acceleration { get; set; } = 10;

    /// <summary>Seconds that it stands before others until it slips past.</summary>
    public float Patience { get; set; } = 0.8f;

    public float Radius { get; init; } = 0.3f;

    /// <summary>It stops beside whoever stands on its goal, be it a horse, since it is as good there, and only goes on when he has left.</summary>
    public bool SharesGoal { get; init; }

    /// <summary>Nothing waits for it there. It stays beside a horse that stands across its way, and does not slip through. Each new way ends that.</summary>
    public bool HasTime { get; set; }

    public Vector3 Velocity { get; private set; }

    public Vector3 Destination { get; private set; }

    /// <summary>The corner that it is heading for.</summary>
    public Vector3 SteeringTarget => _isOnWay ? _way.Corners[_corner] : Object.Position;

    /// <summary>Whether it still has somewhere to go. One that cannot reach its destination goes near and waits for a way.</summary>
    public bool IsOnWay => _isOnWay;

    /// <summary>How many metres it still has to go, by the way that it takes.</summary>
    public float WayLeft
    {
        get
        {
            if (!_isOnWay) return 0;
            var metres = Vector3.Distance(Object.Position, _way.Corners[_corner]);
            for (var i = _corner + 1; i < _way.Corners.Count; i++) metres += Vector3.Distance(_way.Corners[i - 1], _way.Corners[i]);
            return metres;
        }
    }

    /// <summary>False when it can only come near its destination.</summary>
    public bool IsWayComplete => _way.IsComplete;

    private Vector2 Goal => _beside ?? Flat(Destination);

    public void GoTo(Vector3 point)
    {
        if (!IsWorking) return;
        HasTime = false;
        if (_isOnWay && point == Destination && _version == World.Space.Ways.Version) return;
        Destination = point;
        if (!_isOnWay) SetOut();
        Plan();
    }

    /// <summary>Takes a few steps straight there, and looks for no way round.</summary>
    public void StepTo(Vector3 point)
    {
        if (!IsWorking) return;
        Destination = point;
        if (!_isOnWay) SetOut();
        _version = World.Space.Ways.Version;
        _way.Corners.Clear();
        _way.Corners.Add(point);
        _way.IsComplete = true;
        _corner = 0;
    }

    public void Stop()
    {
        Velocity = default;
        _speed = 0;
        if (!_isOnWay) return;
        _isOnWay = false;
        World.Space.Leave(this);
    }

    /// <summary>Puts it on the free ground nearest to a point. It stands there until it is sent on.</summary>
    public void Warp(Vector3 point)
    {
        Stop();
        Object.Position = World.Space.Ways.NearestFree(point);
    }

    /// <summary>The way that it would take from where it is. False when there is none, or only one that comes near.</summary>
    public bool FindWay(Vector3 to, Way way) => World.Space.Ways.Find(Object.Position, to, way) && way.IsComplete;

    protected override void OnEnabled() => World.Space.Crowd.Join(_figure ??= new(Object, Radius));

    protected override void OnDisabled()
    {
        Stop();
        World.Space.Crowd.Leave(_figure!);
    }

    void IMover.Move(float seconds)
    {
        if (SharesGoal && World.Space.Crowd.FindBeside(Flat(Destination), _figure!) is var beside && beside != _beside)
        {
            _beside = beside;
            Plan();
        }
        if (_version != World.Space.Ways.Version) Plan();
        var position = Object.Position;
        var toCorner = Flat(_way.Corners[_corner]) - Flat(position);
        while (toCorner.Length() < AtCorner && _corner < _way.Corners.Count - 1) toCorner = Flat(_way.Corners[++_corner]) - Flat(position);
        var isLast = _corner == _way.Corners.Count - 1;
        var distance = toCorner.Length();
        var left = isLast ? toCorner.Length() : float.MaxValue;

        if (SharesGoal && isLast && left < Shared && World.Space.Crowd.IsStoodOn(Goal, Flat(position), _figure!)
            && World.Space.Crowd.LeadOut(_figure!) == null)
        {
            Velocity = default;
            _speed = 0;
            return;
        }
        _speed = MathF.Min(MathF.Min(Speed, _speed + Acceleration * seconds), MathF.Sqrt(2 * Acceleration * left) + Creeping);
        if (_horse != null && World.Space.Crowd.IsBehindOther(_horse, toCorner / MathF.Max(distance, Creeping))) _speed = MathF.Min(_speed, Speed / 2);
        if (HasTime && World.Space.Crowd.IsBarred(_figure!, toCorner / MathF.Max(distance, Creeping), distance)) AwaitWay(seconds);
        else if (distance <= _speed * seconds) ReachCorner(isLast, seconds);
        else Walk(toCorner / distance, distance, avoids: left > CloseBy && _waited < Patience, seconds);
    }

    /// <summary>What it has met on its last way is forgotten: who comes back by the same one is not stepping from side to side.</summary>
    private void SetOut()
    {
        _isOnWay = true;
        _waited = _sinceLook = 0;
        _beside = null;
        _looks = 0;
        _lastSeen = _longAgo = Object.Position;
        World.Space.Join(this);
        _horse = Object.Find<Bulk>();
        if (_horse != null) World.Space.Ways.Clear(_horse); // it is not in its own way
    }

    private void ReachCorner(bool isLast, float seconds)
    {
        Put(_way.Corners[_corner], seconds);
        if (!isLast) _corner++;
        else if (_way.IsComplete && _beside == null) Stop();
        else
        {
            Velocity = default;
            _speed = 0;
        }
    }

    private void Walk(Vector2 heading, float distance, bool avoids, float seconds)
    {
        if (World.Space.Crowd.Dodge(_figure!, Speed) is { } aside) heading = aside;
        else if (avoids)
        {
            var left = _horse == null ? distance / _speed : float.PositiveInfinity; // who is long swings out beyond a corner
            heading = World.Space.Crowd.Avoid(_figure!, Goal, heading, _speed, left, ref _turnedAside);
        }
        if (heading == default) // nobody gives way: stand for a moment, then slip past
        {
            _waited += seconds;
            Wait(seconds);
            return;
        }
        // Short waits add up, and are forgotten slowly.
        _waited = _waited >= Patience ? (_waited + seconds) % (Patience + SlipsPast) : MathF.Max(0, _waited - seconds / 4);
        Put(Flat(Object.Position) + heading * _speed * seconds, seconds);
        NoticeDancing(seconds);
        _sincePlan += seconds;
        if (_turnedAside != 0 && _sincePlan > SecondLook && !World.Space.Ways.IsStraight(Object.Position, _way.Corners[_corner], isPolite: true)) Plan();
    }

    private void AwaitWay(float seconds)
    {
        Wait(seconds);
        _sincePlan += seconds;
        if (_sincePlan > SecondLook) Plan();
    }

    /// <summary>Beside a horse, and not in it.</summary>
    private void Wait(float seconds)
    {
        _speed = 0;
        if (_horse == null && World.Space.Crowd.LeadOut(_figure!) is { } way) Put(Flat(Object.Position) + way * Speed * seconds, seconds);
        else Velocity = default;
    }

    /// <summary>Who only steps from side to side before others loses patience, too.</summary>
    private void NoticeDancing(float seconds)
    {
        _sinceLook += seconds;
        if (_sinceLook < Patience) return;
        _sinceLook = 0;
        if (HardlyGotOn(_lastSeen, Patience)) _waited = MathF.Max(_waited, Patience);
        _lastSeen = Object.Position;
        if (++_looks < LongDance) return;
        _looks = 0;
        if (HardlyGotOn(_longAgo, LongDance * Patience)) _waited = MathF.Max(_waited, Patience);
        _longAgo = Object.Position;
    }

    private bool HardlyGotOn(Vector3 since, float seconds) => Vector3.Distance(Object.Position, since) < Speed * seconds / 4;

    private void Plan()
    {
        var ways = World.Space.Ways;
        _version = ways.Version;
        _sincePlan = 0;
        if (!ways.Find(Object.Position, _beside is { } spot ? new(spot.X, 0, spot.Y) : Destination, _way, isPolite: true)) _way.Corners.Add(Object.Position);
        _corner = Math.Min(1, _way.Corners.Count - 1);
    }

    private void Put(Vector2 to, float seconds) => Put(new Vector3(to.X, 0, to.Y), seconds);

    private void Put(Vector3 to, float seconds)
    {
        var from = Object.Position;
        to.Y = World.Space.HeightAt(to);
        Object.Position = to;
        Velocity = (to - from) / seconds;
    }
}
