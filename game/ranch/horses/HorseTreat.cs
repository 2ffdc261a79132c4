namespace GameCore.Gameplay.Interactable;

/// <summary>
/// Whenever the place is built or becomes better, the player's own horse is the first to enjoy it: in the stall if no guest needs that, and
/// otherwise wherever it is, also under its rider. Nobody ever waits for that, and it may end at any time.
/// </summary>
public sealed partial class HorseTreat : InteractablePlace, IUpgradableObject, IHorseVisit
{
    private const float PopsUp = 0.8f, Patience = 12, Politeness = 2; // seconds
    private const float Rest = 60; // also in seconds: as long as a washed horse shines
    private const float Near = 8, Beside = 4, Stride = 0.35f; // metres from the player, and that he has gone on

    private static readonly Vector3 Breast = new(0, 1.3f, 0);

    private IExperienceService _experience = null!;
    private IStableService _stable = null!;
    private ICameraController _camera = null!;
    private IPlayer _player = null!;
    private IPoolService _pool = null!;
    private Routine _inviting, _showing, _watching;
    private IEnumerable<Wait>? _goAlong, _watch;
    private Func<bool>? _isWatched;
    private RidingHorseActor? _horse;
    private bool _isNew, _isAwaited; // the latter: she stands there, and it is up to the player
    private float _waited;
    private double _restedAt;
    private Vector3 _watchedFrom;

    /// <summary>Where guests have it.</summary>
    public required ActorInteractablePlace Place { get; init; }

    /// <summary>Where their horses stand.</summary>
    public required SceneObject Stall { get; init; }

    /// <summary>What happens to the horse. All of it hangs below this object, which stands where the horse does.</summary>
    public required InteractionChain Steps { get; init; }

    /// <summary>Takes the place of what stands in the stall, while the horse has its treat elsewhere.</summary>
    public required SceneObject Makeshift { get; init; }

    /// <summary>Runs afterwards, also when it was broken off.</summary>
    public required InteractionChain Tidying { get; init; }

    /// <summary>The missions send the player here to serve a horse. So the first one that he serves is his own.</summary>
    public bool IsForFirstGuest { get; init; }

    /// <summary>What that horse gets in the end, if it is worth a nearer look.</summary>
    public InteractionBehaviorBase? Served { get; init; }

    /// <summary>What the player does for that horse, if the camera looks at that by itself.</summary>
    public WaitTimeInAreaInteractionBehavior? Work { get; init; }

    /// <summary>It comes because it has rolled in the mud.</summary>
    public bool IsForMuddy { get; init; }

    public bool IsOver { get; private set; } = true;

    /// <summary>The horse is on its way to it, or has it at once.</summary>
    public event Action? OnInvited;

    /// <summary>It was had a while ago.</summary>
    public bool IsRested => World.Clock.Time >= _restedAt;

    private Vector3 Rider => _player.Intent.Here;

    private bool IsPictureTaken => _player.Intent.IsOutOfPicture;

    private float Passed => IsPictureTaken ? 0 : World.Clock.Delta;

    void IUpgradableObject.RestoreUpgrade(int level) { }

    /// <summary>What it does the horse good for is stored with the payment; the rest is only seen.</summary>
    void IUpgradableObject.Upgrade(int level)
    {
        if (!_stable.TryGetDefaultHorse(out var horse)) return;
        _isNew = level == 1;
        IsAgain = false;
        _isInLine = false;
        _waited = 0;
        _experience.AddExperience(horse, _experience.GetRVPerSingleExperience(horse.Rarity.Level + 1));
        if (_isNew && World.Find<MountHub>()?.RidingHorseActor is { } own && (IsForFirstGuest || own == Loose)) KeepStall(own); // before any guest
        World.Routines.Replace(ref _inviting, Invite(), Object);
        KeepCamera();
    }

    protected override void OnStarted()
    {
        Steps.Initialize(this);
        Tidying.Initialize(this);
        if (Shelf != null) Place.OnUnreservedActorSlot += TakeTurn;
        Served?.OnStartedInteraction += _ =>
        {
            if (TryEnjoy()) BeginWatching();
        };
        Work?.OnWorkerChanged += () =>
        {
            if (Work.Worker == _player) TryEnjoy();
        };
    }

    protected override void OnDestroyed()
    {
        Steps.Dispose();
        Tidying.Dispose();
    }

    protected override void OnDisabled() => End();

    /// <summary>Whatever else takes the picture goes first.</summary>
    private IEnumerator<Wait> Invite()
    {
        yield return Wait.Seconds(PopsUp);
        foreach (var wait in StandInLine()) yield return wait;
        for (; _waited < Patience; _waited += Passed)
        {
            if (!IsPictureTaken && TryBegin())
            {
                Announce();
                yield break;
            }
            yield return Wait.Frame;
        }
        LeaveStall();
    }

    private void Announce()
    {
        KeepCamera();
        _restedAt = World.Clock.Time + Rest;
        OnInvited?.Invoke();
    }

    private bool TryBegin()
    {
        if (World.Find<MountHub>()?.RidingHorseActor is not { } horse) return false;
        _horse = horse;
        if (!horse.RidingMoveController.IsMounted) return horse.IsAtLeisure && TryInvite(horse);
        if (_isNew && IsForFirstGuest && (IsInStall || IsStallFree) && _waited < Patience / 2) // nobody serves the horse on which he sits
        {
            if (!_player.IsMoving) horse.RidingMoveController.Dismount();
            return false;
        }
        LeaveStall();
        _isFirstGuest = false;
        Show();
        return true;
    }

    private void Show()
    {
        IsOver = false;
        InteractingEntity = _horse;
        _horse!.IsEnjoying = true;
        Makeshift.Active = !IsInStall;
        Steps.StartExecution();
        World.Routines.Replace(ref _showing, _goAlong ??= GoAlong(), Object);
        BeginWatching();
    }

    private void BeginWatching()
    {
        if (!_watching.IsRunning) World.Routines.Replace(ref _watching, _watch ??= Watch(), Object);
    }

    private IEnumerable<Wait> GoAlong()
    {
        var from = _horse!.Object.Position;
        while (Steps.IsRunning && _horse.IsAlive() && !(IsAgain && HasRiddenOn(from)))
        {
            Object.Place(_horse.Object.Position, _horse.Object.Rotation);
            yield return Wait.Frame;
        }
        End();
    }

    /// <summary>What she has had before does not follow him on his way.</summary>
    private bool HasRiddenOn(Vector3 from) => _horse!.RidingMoveController.IsMounted && Vector3.Distance(from, _horse.Object.Position) > Beside / 2;

    /// <summary>From then on the first horse of all is looked at, and no longer waited for.</summary>
    private bool TryEnjoy()
    {
        if (!_isAwaited || IsOver) return false;
        _isAwaited = false;
        KeepCamera();
        return true;
    }

    /// <summary>Whatever else there is to discover waits until he has seen this.</summary>
    private void KeepCamera()
    {
        _watchedFrom = Rider;
        _camera.StayWhile(_isWatched ??= IsWatched);
    }

    /// <summary>The player has not gone on yet, and there is something to see, or will be at once.</summary>
    private bool IsWatched() => HasStayed()
        && (_inviting.IsRunning ? _waited < Politeness : !_isAwaited && (!IsOver || _horse is { IsVisiting: true }));

    /// <summary>For as long as the player stands there and watches, the camera does so, too.</summary>
    private IEnumerable<Wait> Watch()
    {
        var horse = _horse!.Object.Position;
        var isBehindGuests = !IsInStall && !IsStallFree && horse.Z > Stall.Position.Z; // who would fill the picture from near by
        if (_camera.IsLeaning || isBehindGuests || Vector3.Distance(Rider, horse) > Near) yield break;
        _watchedFrom = Rider;
        _camera.LeanIn(horse + Breast);
        while (!IsOver && HasStayed()) yield return Wait.Frame;
        if (HasStayed() && _horse.IsVisiting) _player.AnimatorController.PlayBeamingAnimation();
        while (_horse.IsVisiting && HasStayed()) yield return Wait.Frame; // it says thank you
        _camera.LeanBack();
    }

    /// <summary>He has not gone on. The steps that he makes for her do not count.</summary>
    private bool HasStayed()
    {
        if (IsSteppingAside) _watchedFrom = Rider;
        return Vector3.Distance(_watchedFrom, Rider) < Stride;
    }

    private void End()
    {
        _showing.Stop();
        if (Steps.IsRunning) Steps.StopExecution();
        if (InteractingEntity != null) Tidying.StartExecution();
        _horse?.IsEnjoying = false;
        InteractingEntity = null;
        Makeshift.Active = false;
        IsOver = true;
    }

    [Inject]
    private void Construct(IExperienceService experience, IStableService stable, ICameraController camera, IPlayer player,
        IPoolService pool)
    {
        _pool = pool;
        _experience = experience;
        _stable = stable;
        _camera = camera;
        _player = player;
    }
}
