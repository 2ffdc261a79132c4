namespace KestrumTemplates.RvPlacements;

/// <summary>
/// Something that stands in the world for a while, and opens its offer to whoever walks into it. Leaving the offer does not use it up, and
/// while nobody has an eye for it its time stands still.
/// </summary>
public abstract class RvPlacement : Component
{
    private const float ScaleSeconds = 0.4f;

    private readonly Listeners<Action<RvPlacement>> _shrunk = new();
    private Action? _endLife;
    private Tween _scaleTween;
    private QuietMoment? _quiet;

    public enum RvPlaceState
    {
        None = 0,
        View = 1,

        /// <summary>Its offer waits for an answer.</summary>
        Open = 2,

        /// <summary>Its offer still waits for an answer, though its time is over.</summary>
        WaitDespawn = 3,
    }

    public required RvOfferWindowType WindowType { get; init; }
    public string WindowTitle { get; init; } = "";

    /// <summary>Seconds of game time.</summary>
    public required float LifeTime { get; init; }

    public required InteractableArea InteractableArea { get; init; }
    public required TimerWithUI TimerUI { get; init; }

    public RvPlaceState PlaceState { get; private set; }

    /// <summary>It has shrunk away.</summary>
    public event Action<RvPlacement>? OnDespawn { add => _shrunk.Add(value); remove => _shrunk.Remove(value); }

    protected IMessagingClient MessagingClient { get; private set; } = null!;

    [Inject]
    private void Construct(IMessagingClient messagingClient, QuietMoment? quiet = null)
    {
        MessagingClient = messagingClient;
        _quiet = quiet;
    }

    /// <summary>It has just come out of its pool.</summary>
    public virtual void Initialize()
    {
        PlaceState = RvPlaceState.View;
        InteractableArea.Show();
        TimerUI.Init(LifeTime, _endLife ??= EndLife);
        _scaleTween = Object.ScaleTo(1, ScaleSeconds).From(Vector3.Zero).With(Ease.OutBack);
    }

    protected abstract ShowRvOfferContainer CreateContainer();

    /// <summary>Grants what it offered, in the frame in which that was paid for.</summary>
    protected abstract void SuccessfulInteraction();

    protected override void OnCreated()
    {
        InteractableArea.OnAreaEnter += Interact;
        TimerUI.IsHeld = () => PlaceState == RvPlaceState.View && _quiet is { IsGreat: true };
    }

    protected override void OnDisabled()
    {
        _scaleTween.Stop();
        TimerUI.DisableTimer();
    }

    protected override void OnDestroyed() => InteractableArea.OnAreaEnter -= Interact;

    private void Interact(IInteractionEntity entity)
    {
        if (PlaceState != RvPlaceState.View) return;
        var request = CreateContainer();
        request.Callback = Decide;
        MessagingClient.Publish(new ShowRvOfferMessage(WindowType, request));
        if (request.IsAccepted) PlaceState = RvPlaceState.Open;
    }

    private void Decide(bool isTaken)
    {
        if (isTaken) SuccessfulInteraction();
        if (isTaken || PlaceState == RvPlaceState.WaitDespawn) Despawn();
        else PlaceState = RvPlaceState.View;
    }

    private void EndLife()
    {
        if (PlaceState == RvPlaceState.View) Despawn();
        else if (PlaceState == RvPlaceState.Open) PlaceState = RvPlaceState.WaitDespawn;
    }

    private void Despawn()
    {
        PlaceState = RvPlaceState.None;
        InteractableArea.HideImmediately();
        TimerUI.DisableTimer();
        _scaleTween.Stop();
        if (Object.IsActive) _scaleTween = Object.ScaleTo(0, ScaleSeconds).With(Ease.InBack).OnComplete(this, static placement => placement.TellShrunk());
        else TellShrunk();
    }

    private void TellShrunk()
    {
        foreach (var listener in _shrunk) listener(this);
    }
}
