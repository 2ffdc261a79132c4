namespace GameCore.Gameplay.AI;

/// <summary>A horse that nobody rides, on its own legs: it says hello, comes along with the player, or goes home.</summary>
public sealed class LooseHorse : Component, IHorseActor, IGreetingHorse, IFrameStep
{
    private const float Trot = 4.2f, Gallop = 11, Haste = 1.2f; // metres a second, and how much of its distance it makes good in one
    private const float Far = 4.6f, Near = 2.7f, TooNear = 1.1f; // metres from the player
    private const float Elbow = 1.8f; // and from anybody else who stands there, such as his own horse
    private const float Behind = 3; // metres from its middle to that of the one that sets out before it
    private const float RunUp = 2.7f; // metres before a low wall, and its box behind that
    private const float Every = 0.25f, Patience = 30; // seconds

    private readonly List<Neighbour> _others = new(32);
    private readonly Predicate<LooseHorse> _isBefore;
    private readonly Way _way = new();
    private NavMeshNavigator _navigator = null!;
    private RidingHorseAnimatorController _animator = null!;
    private IPlayer _player = null!;
    private ICameraController _camera = null!;
    private Workplaces? _workplaces;
    private Routine _errand;
    private bool _isAboutToGo, _isCompany;

    public LooseHorse() => _isBefore = IsBefore;

    public SceneObject Transform => Object;

    public HorseVisualController VisualController => field ??= Object.Get<HorseVisualController>();

    public bool IsGreeting { get; private set; }

    /// <summary>It has somewhere to go, or somebody to see, and does not only keep the player company.</summary>
    public bool IsAbout => _errand.IsRunning && !_isCompany;

    /// <summary>The player would like to see where it goes.</summary>
    public bool IsLookedAfter => IsAbout && IsSeen(Object.Position);

    public Vector3 Velocity => _navigator.NavMeshAgent.Velocity;

    private Vector3 Rider => _player.CurrentMoveController.Transform.Position;

    public void Greet(HorseHello hello) => Begin(SayHello(hello));

    /// <summary>Stays near the player until it is told something else.</summary>
    public void ComeAlong()
    {
        Begin(Follow());
        _isCompany = true;
    }

    /// <summary>Goes there ahead of the player, and waits whenever he falls behind.</summary>
    public void LeadTo(Vector3 goal, Action onArrived) => Begin(Lead(goal, onArrived));

    /// <summary>Stands there in the end, turned like its home.</summary>
    public void GoHome(SceneObject home, Action? onArrived = null) => Begin(WalkTo(home, onArrived));

    /// <summary>Walks out of the picture, at the latest through that door.</summary>
    public void Leave(SceneObject door, Action onGone) => Begin(WalkOut(door, onGone));

    public void OnSpawn() { }

    public void OnDespawn() => VisualController.Dispose();

    void IFrameStep.FrameStep(float seconds)
    {
        if (!IsGreeting) _animator.SetVelocity(_navigator.Velocity / _navigator.MaxVelocity);
    }

    protected override void OnDisabled() => Rest();

    protected override void OnCreated()
    {
        _navigator = Object.Get<NavMeshNavigator>();
        _animator = Object.Get<RidingHorseAnimatorController>();
    }

    [Inject]
    private void Construct(IPlayer player, ICameraController camera)
    {
        _player = player;
        _camera = camera;
    }

    private void Begin(IEnumerator<Wait> errand)
    {
        Rest();
        _errand = Run(errand);
    }

    private void Rest()
    {
        _errand.Stop();
        IsGreeting = _isAboutToGo = _isCompany = false;
        _navigator.DisableAgent();
    }

    private IEnumerator<Wait> SayHello(HorseHello hello)
    {
        IsGreeting = true;
        if (!World.Space.Ways.IsReachable(Object.Position, Rider))
            foreach (var wait in Leap(hello.Spot)) yield return wait;
        _navigator.NavMeshAgent.Speed = Trot;
        using var saying = hello.Say(_navigator, _animator);
        while (saying.MoveNext()) yield return saying.Current;
        IsGreeting = false;
    }

    /// <summary>No low wall holds it where it was found, or keeps it from its box.</summary>
    private IEnumerable<Wait> Leap(Vector3 landing)
    {
        const float Turning = 0.3f, Height = 1.1f, Flight = 0.95f;
        yield return Object.TurnTo(Angles.Look((landing - Object.Position).WithY(0)), Turning).UntilEnd();
        _animator.Jump();
        yield return Object.JumpTo(landing, Height, Flight).UntilEnd();
    }

    private IEnumerator<Wait> Follow()
    {
        _workplaces ??= new(World);
        for (_navigator.EnableAgent(); ;)
        {
            var distance = Vector3.Distance(Rider, Object.Position);
            _navigator.NavMeshAgent.Speed = Math.Clamp(distance * Haste, Trot, Gallop);
            World.Space.FindNeighbours(_player.CurrentMoveController.Transform, Far + Elbow, _others);
            var isInTheWay = !_navigator.IsMoving && (distance < TooNear || IsTaken(Object.Position) || IsOfOthers(Object.Position));
            if ((distance > Far || isInTheWay) && FindCompany() is { } spot)
                _navigator.MoveTo(spot, Rider - spot, alignOnStop: false);
            yield return Wait.Seconds(Every);
        }
    }

    private IEnumerator<Wait> Lead(Vector3 goal, Action onArrived)
    {
        for (_navigator.EnableAgent(); !_navigator.HasArrived(goal);)
        {
            var lead = Vector3.Distance(Rider, Object.Position);
            if (Vector3.Distance(Rider, goal) < Vector3.Distance(Object.Position, goal)) lead = -lead;
            _navigator.NavMeshAgent.Speed = Math.Clamp((Far - lead) * Haste, Trot, Gallop);
            if (lead > Far) _navigator.NavMeshAgent.Stop();
            else _navigator.MoveTo(goal, Rider - goal, alignOnStop: false);
            yield return Wait.Seconds(Every);
        }
        onArrived();
    }

    /// <summary>A spot beside the player that is nobody's way; the nearest first.</summary>
    private Vector3? FindCompany()
    {
        var ways = World.Space.Ways;
        var rider = Rider;
        foreach (var away in RestingPlaces.Directions(Angles.YawOf(Object.Position - rider)))
        {
            var spot = rider + away * Near;
            if (ways.IsFree(spot) && ways.IsStraight(rider, spot) && !IsTaken(spot) && !IsOfOthers(spot)) return spot;
        }
        return null;
    }

    /// <summary>Somebody works there, or flowers grow.</summary>
    private bool IsOfOthers(Vector3 spot) => _workplaces!.AreNear(spot) || _workplaces.AreAt(spot);

    private bool IsTaken(Vector3 spot)
    {
        foreach (var other in _others)
        {
            if (other.Object == Object || other.Object == _player.MoveController.Transform || other.Velocity != default) continue;
            if (Vector2.Distance(other.Spot, Flattening.Flat(spot)) < Elbow) return true;
        }
        return false;
    }

    /// <summary>Of several that set out together whoever stands before another one goes first, so that none is in another at a gate.</summary>
    private IEnumerable<Wait> AwaitTurn(Vector3 goal)
    {
        const float Longest = 3; // seconds, if somebody is held up
        _isAboutToGo = true;
        yield return Wait.Frame; // all know by then that they are to go
        World.Space.Ways.Find(Object.Position, goal, _way);
        for (var left = Longest; left > 0 && World.Find(_isBefore) != null; left -= World.Clock.Delta) yield return Wait.Frame;
        _isAboutToGo = false;
    }

    private bool IsBefore(LooseHorse other)
    {
        if (other == this || Vector3.Distance(other.Object.Position, Object.Position) > Behind) return false;
        if (other._navigator.NavMeshAgent.IsOnWay) return true;
        if (!other._isAboutToGo) return false;
        var body = other.Object.Get<Bulk>();
        for (var i = 1; i < _way.Corners.Count; i++)
            if (body.IsOnWay(_way.Corners[i - 1], _way.Corners[i])) return true;
        return false;
    }

    private IEnumerator<Wait> WalkTo(SceneObject home, Action? onArrived)
    {
        foreach (var wait in AwaitTurn(home.Position)) yield return wait;
        var isOpen = World.Space.Ways.IsReachable(Object.Position, home.Position);
        foreach (var wait in isOpen ? WalkAllTheWay(home, onArrived) : WalkAndLeap(home, onArrived)) yield return wait;
    }

    /// <summary>Its home is a box with a low wall.</summary>
    private IEnumerable<Wait> WalkAndLeap(SceneObject home, Action? onArrived)
    {
        const float Turning = 0.5f;
        _navigator.EnableAgent();
        _navigator.NavMeshAgent.Speed = Trot;
        var spot = FindRunUp(home);
        _navigator.MoveTo(spot, home.Position - spot, alignOnStop: true);
        var givesUpAt = World.Clock.Time + Patience;
        while (_navigator.NavMeshAgent.IsOnWay && World.Clock.Time < givesUpAt)
        {
            yield return Wait.Frame;
            if (!IsBarred(spot, home) || FindRunUp(home) is var other && other == spot) continue;
            spot = other;
            _navigator.MoveTo(spot, home.Position - spot, alignOnStop: true);
        }
        _navigator.DisableAgent();
        if (Vector3.Distance(Object.Position, home.Position) < 2 * RunUp)
            foreach (var wait in Leap(home.Position)) yield return wait;
        else Object.Position = home.Position;
        yield return Object.TurnTo(home.Rotation, Turning).UntilEnd();
        onArrived?.Invoke();
    }

    /// <summary>Straight before its home, or to one side of that if the player's own horse stands there.</summary>
    private Vector3 FindRunUp(SceneObject home)
    {
        const float Aside = 40; // degrees: the wall is as low there
        var ways = World.Space.Ways;
        var straight = ways.NearestFree(home.Position + home.Forward * RunUp);
        if (!IsBarred(straight, home)) return straight;
        foreach (var aside in (ReadOnlySpan<float>)[Aside, -Aside])
        {
            var spot = home.Position + Vector3.Transform(home.Forward, Angles.Turn(0, aside, 0)) * RunUp;
            if (ways.IsFree(spot) && ways.IsStraight(straight, spot) && !IsBarred(spot, home)) return spot;
        }
        return straight;
    }

    /// <summary>It would run up or leap through the player's own horse.</summary>
    private bool IsBarred(Vector3 spot, SceneObject home)
    {
        const float Rump = 0.2f; // of the way, by which it reaches back behind its middle
        return World.Find<RidingHorseActor>() is { IsWorking: true } own && own.Object.Get<Bulk>().IsOnWay(spot + (spot - home.Position) * Rump, home.Position);
    }

    private IEnumerable<Wait> WalkAllTheWay(SceneObject home, Action? onArrived)
    {
        _navigator.EnableAgent();
        _navigator.NavMeshAgent.Speed = Trot;
        _navigator.MoveTo(home);
        var givesUpAt = World.Clock.Time + Patience;
        while (_navigator.NavMeshAgent.IsOnWay && (World.Clock.Time < givesUpAt || IsSeen(Object.Position) || IsSeen(home.Position))) yield return Wait.Frame;
        if (!_navigator.HasArrived(home.Position)) Object.Place(home.Position, home.Rotation); // something was built in its way
        onArrived?.Invoke();
    }

    private IEnumerator<Wait> WalkOut(SceneObject door, Action onGone)
    {
        const float Unseen = 1;
        foreach (var wait in AwaitTurn(door.Position)) yield return wait;
        _navigator.EnableAgent();
        _navigator.NavMeshAgent.Speed = Trot;
        _navigator.MoveTo(door);
        for (var unseen = 0f; _navigator.NavMeshAgent.IsOnWay && unseen < Unseen; unseen = IsSeen(Object.Position) ? 0 : unseen + World.Clock.Delta)
            yield return Wait.Frame;
        onGone();
    }

    private bool IsSeen(Vector3 spot) => _camera.IsVisibleView(spot);
}
