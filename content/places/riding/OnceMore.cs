using Content.Talkers;

namespace Content.Places;

/// <summary>
/// Who comes with his own horse to something that is built for horses, and stops before it, means it for her: she has its treat again. Who
/// works there, was sent to its guests, pays, carries goods or only stops beside it on his way does not, and what is broken gives her nothing.
/// </summary>
internal sealed class OnceMore : Component
{
    private const float Every = 0.3f, InSaddle = 0.6f, OnFoot = 2, AfterWork = 3; // seconds
    private const float There = 4, AtHand = 2.6f, Within = 1.2f, Away = 6.5f, Beside = 7, AtPile = 2.5f; // metres

    private readonly Predicate<WaitTimeInAreaInteractionBehavior> _isServed;
    private readonly Predicate<AtWork> _isWaiting;
    private readonly Predicate<IncomeHolder> _isFetched;
    private readonly Predicate<SpendArea> _isPaid = static price => price.IsTaking;
    private readonly Predicate<HorseTreat> _isHad = static treat => !treat.IsOver;
    private readonly NamedWords _later = new("You have just had your turn, {0}! Later again.");
    private IPlayer _player = null!;
    private Intent _rider = null!;
    private IStableService _stable = null!;
    private List<HorseTreat> _treats = [];

    public OnceMore()
    {
        _isServed = work => work.Worker == _player;
        _isWaiting = work => work.IsOutOfReachOf((Player)_player);
        _isFetched = pile => pile.IsBeingCollected && Vector3.Distance(pile.Object.Position, Rider) < AtPile;
    }

    private Vector3 Rider => _rider.Here;

    private RidingHorseActor? Horse => World.Find<MountHub>()?.RidingHorseActor;

    private bool IsRidden => Horse is { RidingMoveController: { IsMounted: true, IsEnabled: true } };

    private bool IsBusy =>
        World.Find(_isServed) != null || World.Find(_isWaiting) != null
        || World.Find(_isFetched) != null || World.Find(_isPaid) != null || World.Find(_isHad) != null;

    private bool IsHorseThere => IsRidden || Horse is { IsStanding: true } horse && Vector3.Distance(horse.Object.Position, Rider) < Beside;

    protected override void OnStarted()
    {
        _treats = World.All<HorseTreat>();
        if (_treats.Count > 0) Run(Watch());
    }

    [Inject]
    private void Construct(IPlayer player, Intent rider, IStableService stable)
    {
        _rider = rider;
        _player = player;
        _stable = stable;
    }

    private IEnumerator<Wait> Watch()
    {
        var free = 0d; // since when nothing else has kept him there
        HorseTreat? had = null; // until he leaves there
        while (true)
        {
            yield return Wait.Seconds(Every);
            if (!IsHorseThere) free = World.Clock.Time;
            if (had != null && Vector3.Distance(Rider, had.Stall.Position) > Away) had = null;
            if (FindPlace() is not { } place || place == had) continue;
            if (IsBusy || !_player.IsHandsEmpty) free = World.Clock.Time + AfterWork;
            var isBrought = _rider.Stood(free) >= (IsRidden ? InSaddle : OnFoot) && !IsSentToGuests(place);
            if (!place.IsOver || isBrought && (place.TryRepeat(_rider.IsAtWork || _rider.IsOnMark) || IsRefused(place))) had = place;
        }
    }

    private HorseTreat? FindPlace()
    {
        var least = IsRidden ? There : AtHand;
        HorseTreat? nearest = null;
        foreach (var treat in _treats)
        {
            var distance = Vector3.Distance(treat.Stall.Position, Rider);
            if (distance >= least || !treat.IsWorking || treat.Work is { IsHeldUp: true } || !HasComeFor(treat.Stall, distance)) continue;
            least = distance;
            nearest = treat;
        }
        return nearest;
    }

    /// <summary>She stands where the horses of guests do, or he has ridden up to that, and to no mark. On foot he may look at her.</summary>
    private bool HasComeFor(SceneObject stall, float distance) => !IsRidden || distance < Within
        || !_rider.IsOnMark && _rider.HasRiddenAt(stall.Position);

    /// <summary>The arrow has led him there for the horses of others.</summary>
    private bool IsSentToGuests(HorseTreat place) => _rider.Goal?.FindAbove<ActorInteractablePlace>() == place.Place;

    /// <summary>
    /// On foot he may be there for something else, and says nothing. In the saddle he first waits whether a mark loads something, or his horse steps up
    /// to one: else that would sound like a refusal.
    /// </summary>
    private bool IsRefused(HorseTreat place)
    {
        if (place.IsRested || IsRidden && _rider.Stayed() < Intent.Wondering) return false;
        if (!IsRidden || World.Find<OwnWords>() is not { } voice || !_stable.TryGetDefaultHorse(out var horse)) return true;
        var words = _later.For(horse)[0];
        if (!voice.HasSaidLately(words)) voice.SayHere(words);
        return true;
    }
}
