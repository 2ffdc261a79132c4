namespace GameCore.Gameplay.Interactable;

/// <summary>
/// Whenever the place is built or becomes better, the player's own horse is the first to enjoy it: in the stall if no guest needs that, and
/// otherwise wherever it is, also under its rider. Nobody ever waits for that, and it may end at any time. What happens then is a
/// <see cref="TreatVisit"/>, and all that changes meanwhile goes with that.
/// </summary>
public sealed class HorseTreat : InteractablePlace, IUpgradableObject
{
    private const float Rest = 60; // seconds: as long as a washed horse shines

    private IExperienceService _experience = null!;
    private IStableService _stable = null!;
    private TreatVisit? _visit, _next; // the latter waits for its moment
    private double _restedAt;
    private bool _isOwed; // her first one was broken off

    /// <summary>That of the place. What she gets is alike at all of them.</summary>
    public required string Kind { get; init; }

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

    /// <summary>They have him do it with his own hands here, so he gets off for his own horse. Anywhere else she has a taste of it under him.</summary>
    public bool IsHandsOn { get; init; }

    /// <summary>What that horse gets in the end, if it is worth a nearer look.</summary>
    public InteractionBehaviorBase? Served { get; init; }

    /// <summary>What the player does for that horse, if the camera looks at that by itself.</summary>
    public WaitTimeInAreaInteractionBehavior? Work { get; init; }

    /// <summary>It comes because it has rolled in the mud.</summary>
    public bool IsForMuddy { get; init; }

    /// <summary>For a treat that is a poor copy elsewhere: where the guest ahead of the horse waits for goods. He gets them at once.</summary>
    public IItemHolder? Shelf { get; init; }

    public Template? Goods { get; init; }

    public bool IsOver => _visit is not { IsOver: false };

    /// <summary>The horse is where guests' horses are, with all that stands there.</summary>
    public bool IsInStall => _visit is { IsInStall: true };

    /// <summary>She has it because he has brought her, and not because something is new; or she has only just had it.</summary>
    public bool IsAgain { get; private set; }

    /// <summary>It was had a while ago.</summary>
    public bool IsRested => World.Clock.Time >= _restedAt;

    /// <summary>The horse is on its way to it, or has it at once.</summary>
    public event Action? OnInvited;

    /// <summary>The player is about to get off her for it.</summary>
    public event Action? OnTold;

    /// <summary>She is called away before she has had it, and guests may go first.</summary>
    public event Action? OnBrokenOff;

    private TreatVisit Again => field ??= new(this) { IsAgain = true }; // often tried, and seldom the moment for it

    /// <summary>That of the horse, and what it gets.</summary>
    internal InSight Face { get; private set; } = null!;

    internal ICameraController Camera { get; private set; } = null!;

    internal IPlayer Player { get; private set; } = null!;

    internal IPoolService Pool { get; private set; } = null!;

    void IUpgradableObject.RestoreUpgrade(int level) { }

    /// <summary>What it does the horse good for is stored with the payment; the rest is only seen.</summary>
    void IUpgradableObject.Upgrade(int level)
    {
        if (!_stable.TryGetDefaultHorse(out var horse)) return;
        _experience.AddExperience(horse, _experience.GetRVPerSingleExperience(horse.Rarity.Level + 1));
        _next?.GiveUp();
        var isKnown = level > 1 || World.Find<HorseTreat>(one => one != this && one.Kind == Kind && one.Place.IsWorking) != null;
        _next = new(this) { IsNew = level == 1, IsKnown = isKnown };
        _next.AwaitMoment();
    }

    /// <summary>
    /// The player brings his horse, and she has it once more: under him, or if she stands somewhere near. That pays nothing, takes no goods and no
    /// guest's place.
    /// </summary>
    /// <param name="isAtWork">He is there for guests. If there are any, she has to be called or ridden there.</param>
    public bool TryRepeat(bool isAtWork) =>
        IsRested && IsOver && _next is not { IsWaiting: true } && Again.TryBeginAgain(isAtWork);

    /// <summary>It is kept for her until he brings her back.</summary>
    public void Owe()
    {
        (_isOwed, _restedAt) = (!IsAgain, 0);
        OnBrokenOff?.Invoke();
    }

    protected override void OnCreated() =>
        Face = Object.AddChild("Face", new(0, 1.4f, 0.7f)).Off().Add(new InSight { HalfWidth = 0.45f, HalfHeight = 0.4f, SeenWithin = 110 });

    protected override void OnStarted()
    {
        Steps.Initialize(this);
        Tidying.Initialize(this);
        if (Shelf != null) Place.OnUnreservedActorSlot += (place, left) => _next?.TakeTurn(place, left);
        Served?.OnStartedInteraction += _ => _visit?.ShowService();
        Work?.OnWorkerChanged += () =>
        {
            if (Work.Worker == Player) _visit?.TryEnjoy();
        };
    }

    protected override void OnDestroyed()
    {
        Steps.Dispose();
        Tidying.Dispose();
    }

    protected override void OnDisabled() => _visit?.End();

    /// <summary>From now on it is that one's.</summary>
    internal void BelongTo(TreatVisit visit)
    {
        if (_visit != visit) _visit?.End();
        _visit = visit;
    }

    internal void Announce()
    {
        IsAgain = (!IsRested || _visit is { IsAgain: true }) && !_isOwed;
        _restedAt = World.Clock.Time + Rest;
        _isOwed = false;
        OnInvited?.Invoke();
    }

    internal void Tell() => OnTold?.Invoke();

    internal void Serve(RidingHorseActor horse)
    {
        InteractingEntity = horse;
        Makeshift.Active = !IsInStall;
        Face.Who = [horse.Object, Object];
        Face.Object.Active = true;
        Steps.StartExecution();
    }

    internal void TidyUp()
    {
        if (Steps.IsRunning) Steps.StopExecution();
        if (InteractingEntity != null) Tidying.StartExecution();
        InteractingEntity = null;
        Makeshift.Active = false;
        Face.Object.Active = false;
    }

    [Inject]
    private void Construct(IExperienceService experience, IStableService stable, ICameraController camera, IPlayer player, IPoolService pool)
    {
        _experience = experience;
        _stable = stable;
        Camera = camera;
        Player = player;
        Pool = pool;
    }
}
