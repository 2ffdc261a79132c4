using static Engine.Flattening;

namespace GameCore.Gameplay.AI;

/// <summary>
/// Keeps a guest's horse out of everybody else: it leaves its line for a few steps round whoever stands there or comes toward it, and
/// holds back for whoever crosses or trots ahead. It never waits long, so that nobody can block a road.
/// </summary>
public sealed class HorseManners : Component, IFrameStep
{
    public const float Patience = 2; // seconds

    private const float AtWork = 10; // the same, for the player while he works there

    private const float Nose = 0.9f, Tail = 0.6f, HalfWidth = 0.45f; // metres from its middle
    private const float Head = 0.3f; // metres that it reaches further, and keeps off whoever is ahead
    private const float Sight = 5.4f, Stride = 0.5f; // metres that it looks ahead, and between two spots that it tries
    private const float LookEvery = 0.1f; // seconds
    private const float Braking = 2.2f; // metres in which it comes to a halt
    private const float Slant = 0.5f; // metres aside for each metre ahead
    private const float Trot = 3.2f, Standing = 0.4f, SideStep = 0.6f; // metres a second
    private const float Stage = 1.5f; // metres round what the camera shows from near by
    private const float Waiting = 0.2f, Pushing = 0.4f; // shares of its speed
    private const float SlowsBy = 4, QuickensBy = 1.6f; // shares of its speed a second
    private const float Oncoming = -0.7f, HeadOn = -0.9f, SameWay = 0.3f; // the cosine between two ways
    private const float Effort = 0.2f, Wavering = 0.1f; // what a metre off the line costs, and a metre's change of mind, in metres of free way

    /// <summary>To the right first, so that two who meet agree.</summary>
    private static readonly float[] Asides = [0, 0.4f, -0.45f, 0.8f, -0.85f, 1.2f, -1.25f];

    private readonly List<Neighbour> _near = new(32);
    private SplineNavigator _navigator = null!;
    private float _wantedAside, _wantedShare = 1, _waited, _untilLook;
    private SceneObject? _met; // on the way that it has chosen

    /// <summary>How much of its speed it allows itself.</summary>
    public float Share { get; private set; } = 1;

    /// <summary>Degrees by which its way points off the line.</summary>
    public float Veer { get; private set; }

    private SplineFollower Follower => _navigator.Follower;

    /// <summary>Which way its line leads here, wherever it looks.</summary>
    private Vector2 Road => Flat(Follower.Spline!.DirectionAt(Follower.Fraction * Follower.Spline.Length));

    /// <summary>A great moment for the player. Whoever would ride into it waits until it is over.</summary>
    private SceneObject? Shown => World.Find<ICameraController>()?.Shown is { } shown
        && Vector3.Distance(shown.Position, Object.Position) < Sight + Nose + Stage ? shown : null;

    public void FrameStep(float seconds)
    {
        if (!_navigator.IsOnWay)
        {
            Rest();
            return;
        }
        if ((_untilLook -= seconds) <= 0) Look();
        Pace(seconds);
        Swerve(seconds);
    }

    private bool HasToWait => _wantedShare < Waiting;

    protected override void OnCreated() => _navigator = Object.Get<SplineNavigator>();

    /// <summary>Whether it will run into a long body, or stand in it in the end. Both reach as far as their heads.</summary>
    public bool WillMeet(Vector2 tail, Vector2 nose)
    {
        const float Room = 0.86f; // metres between their spines
        if (!_navigator.IsOnWay) return false;
        for (var ahead = 0f; ahead < Farthest + Head; ahead += Stride)
        {
            var spot = Flat(At(ahead, Follower.Aside));
            if (Vector2.Distance(Segments.Nearest(tail, nose, spot), spot) < Room) return true;
        }
        return false;
    }

    private void Rest()
    {
        _wantedAside = 0;
        Veer = 0;
        _wantedShare = 1;
        Share = 1;
        _waited = 0;
        _untilLook = 0;
    }

    /// <summary>
    /// Short waits add up until the way is quite free again. Then, out of patience, it pushes on; but while somebody gets into the saddle or out of
    /// it his horse cannot step aside, so its patience only begins when that is over.
    /// </summary>
    private void Pace(float seconds)
    {
        if (_met?.Find<MountController>() is { IsMounted: true, IsSeated: false }) _waited = 0;
        else if (HasToWait) _waited = MathF.Min(_waited, PatienceAhead) + seconds;
        else if (_wantedShare >= 1) _waited = 0;
        var share = HasToWait ? 0 : _wantedShare;
        if (_waited > (IsPlayerAtWork(_met) ? AtWork : Patience) && Shown == null) share = MathF.Max(_wantedShare, Pushing);
        Share += Math.Clamp(share - Share, -SlowsBy * seconds, QuickensBy * seconds);
    }

    /// <summary>Whoever waits behind another one that has to wait, too, does not lose his patience before him.</summary>
    private float PatienceAhead =>
        _met is { } met && IsBeforeMe(met) && met.Get<HorseManners>() is { HasToWait: true } ahead ? ahead._waited : float.PositiveInfinity;

    /// <summary>He keeps his place then, on foot and on horseback.</summary>
    private bool IsPlayerAtWork(SceneObject? other) => other != null
        && World.Find<Player>() is { CurrentMoveController.Transform: var rider, Intent.IsBusyHere: true } && rider == other;

    private void Swerve(float seconds)
    {
        var left = Tapered(_wantedAside, 0) - Follower.Aside;
        var most = MathF.Max(_navigator.Velocity * Slant, SideStep) * seconds;
        Follower.Aside = Tapered(Follower.Aside + Math.Clamp(left, -most, most), 0);
        Veer = float.RadiansToDegrees(Math.Clamp(left, -Slant, Slant));
    }

    private void Look()
    {
        _untilLook = LookEvery;
        _wantedShare = 1;
        _met = null;
        World.Space.FindNeighbours(Object, Sight + Nose, _near);
        for (var i = _near.Count - 1; i >= 0; i--)
        {
            _near[i] = _near[i] with { Velocity = Course(_near[i]) };
            if (HasToWaitForMe(_near[i])) _near.RemoveAt(i);
            else _near[i] = _near[i] with { Velocity = Expected(_near[i]) };
        }
        if (Shown is { } shown) _near.Add(new(shown, Flat(shown.Position), default, Stage, IsBulky: false));
        _wantedAside = _near.Count == 0 ? 0 : BestAside();
        if (_near.Count > 0) _wantedShare = Math.Clamp((FreeWayAsChosen() - Nose - Head) / Braking, 0, 1);
        AskForRoom();
    }

    /// <summary>Of two horses that cross or follow each other, the one that is further on goes first.</summary>
    private bool HasToWaitForMe(in Neighbour other) => other.IsBulky && !IsPassed(other) && !IsFurtherOn(other.Object);

    private bool IsFurtherOn(SceneObject other) => Vector3.Dot(other.Position - Object.Position, Object.Forward + other.Forward) >= 0;

    /// <summary>One goes round those who stand or come toward one. Nobody overtakes, nor who only holds back on the way ahead.</summary>
    private bool IsPassed(in Neighbour other) => IsOncoming(other) || other.Velocity.Length() < Standing && !IsBeforeMe(other.Object);

    /// <summary>Another guest's horse that goes the same way, even if it has to wait for the moment.</summary>
    private bool IsBeforeMe(SceneObject other) => other.Find<HorseManners>() is { _navigator.IsOnWay: true }
        && Vector3.Dot(other.Forward, Object.Forward) > SameWay && IsFurtherOn(other);

    /// <summary>Whoever is long and comes at a slant crosses the road, and does not only come along it.</summary>
    private bool IsOncoming(in Neighbour other) =>
        Vector2.Dot(other.Velocity, Road) < (other.IsBulky ? HeadOn : Oncoming) * other.Velocity.Length();

    /// <summary>
    /// Who makes room will not go on aside for ever: otherwise both would soon think that the other has left the road, and come back to it. Another
    /// guest's horse goes where its own road leads.
    /// </summary>
    private Vector2 Course(in Neighbour other)
    {
        if (other.Object.Find<HorseManners>() is { _navigator.IsOnWay: true } guests) return guests.Road * other.Velocity.Length();
        return IsOncoming(other) ? Road * Vector2.Dot(other.Velocity, Road) : other.Velocity;
    }

    /// <summary>Who trots ahead may stop, so it keeps its distance.</summary>
    private Vector2 Expected(in Neighbour other)
    {
        const float AtLeast = 0.5f; // the share of the speed that one can count on
        return other.IsBulky && Vector2.Dot(other.Velocity, Road) > SameWay * other.Velocity.Length() ? other.Velocity * AtLeast : other.Velocity;
    }

    private float BestAside()
    {
        var best = 0f;
        var most = float.MinValue;
        foreach (var aside in Asides)
        {
            var free = FreeWayBeside(aside);
            if (aside == 0 && free >= Sight) return 0;
            var worth = free - Effort * MathF.Abs(aside) - Wavering * MathF.Abs(aside - _wantedAside);
            if (worth > most)
            {
                best = aside;
                most = worth;
            }
        }
        return best;
    }

    /// <summary>Metres until it would brush something, if it ran so far beside its line. That includes whom it is just passing.</summary>
    private float FreeWayBeside(float aside)
    {
        if (IsBarred(aside)) return 0;
        for (var ahead = -Tail; ahead < Farthest; ahead += Stride)
        {
            var spot = At(ahead, aside);
            if (aside != 0 && ahead > 0 && !World.Space.Ways.IsFree(spot)) return ahead;
            foreach (var other in _near)
                if (IsPassed(other) && Meets(other, spot, ahead)) return ahead;
        }
        return Sight;
    }

    /// <summary>Somebody is right beside it on that side, and it does not change sides through him.</summary>
    private bool IsBarred(float aside)
    {
        var here = Flat(At(0, Follower.Aside));
        var way = Flat(At(0, aside)) - here;
        foreach (var other in _near)
        {
            var share = Vector2.Dot(other.Spot - here, way) / way.LengthSquared();
            if (share is > 0 and < 1 && Vector2.Distance(here + way * share, other.Spot) < Nose && IsPassed(other)) return true;
        }
        return false;
    }

    /// <summary>Metres until it meets anybody on the way that it has chosen.</summary>
    private float FreeWayAsChosen()
    {
        for (var ahead = Nose; ahead < Farthest; ahead += Stride)
        {
            var spot = At(ahead, Follower.Aside.Toward(_wantedAside, Slant * ahead));
            foreach (var other in _near)
            {
                if (!Meets(other, spot, ahead)) continue;
                _met = other.Object;
                return ahead;
            }
        }
        return Sight;
    }

    /// <summary>Whoever only stands where it is about to pass steps aside. A long body needs more room, since it swings round in corners.</summary>
    private void AskForRoom()
    {
        for (var ahead = Nose; ahead < Farthest; ahead += Stride)
        {
            var spot = At(ahead, Follower.Aside.Toward(_wantedAside, Slant * ahead));
            foreach (var other in _near)
            {
                var width = other.IsBulky ? HalfWidth + Head : HalfWidth;
                if (other.Velocity != default || other.DistanceTo(Flat(spot), 0, 0) > width || other.Object.Find<IGivesWay>() is not { } one) continue;
                var way = Flat(At(ahead + Stride, Follower.Aside) - spot);
                if (way != default) one.Hear(new(Object, Flat(spot), Vector2.Normalize(way), Stride, Stride, width));
            }
        }
    }

    private float Farthest => MathF.Min(Sight, _navigator.MetresLeft + Nose);

    /// <summary>Whether he is at a spot at any time between its nose getting there and its tail leaving.</summary>
    private static bool Meets(in Neighbour other, Vector3 spot, float ahead) =>
        other.DistanceTo(Flat(spot), MathF.Max(0, ahead - Nose) / Trot, (ahead + Tail) / Trot) < HalfWidth;

    private Vector3 At(float ahead, float aside) => Follower.Spline!.Beside(Follower.Fraction * Follower.Spline.Length + ahead, Tapered(aside, ahead));

    /// <summary>It is back on its line where it is to stand.</summary>
    private float Tapered(float aside, float ahead)
    {
        var most = MathF.Max(0, _navigator.MetresLeft - ahead - Stride) * Slant;
        return Math.Clamp(aside, -most, most);
    }
}
