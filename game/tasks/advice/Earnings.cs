namespace GameCore.Gameplay.Tasks;

/// <summary>
/// What a player does best who lacks something that guests pay: work of many kinds, and now and then a way to the pile that is
/// most worth it, so that the purse is seen to fill. The longer one price takes him, the smaller a pile may be for which he leaves
/// his work, so that no price takes much longer than another. The advice changes only when one of these is done, so that nobody is
/// sent to and fro.
/// </summary>
internal sealed partial class Earnings
{
    private const float Setup = 8; // what beginning anything costs, in metres of the way
    private const float Patience = 18; // seconds after which something should go into the purse again, once he is done with his work
    private const float MostPatience = 24; // the same in the middle of it
    private const float Overdue = 31; // seconds after which even full arms can wait,
    private const float AFewSteps = 10; // metres: unless their shelf is so near
    private const float AtHand = 3; // metres from a guest, whom he does not leave half served before
    private const float FairPart = 0.05f; // of a price: less is hardly seen in the purse
    private const float Beside = 6, GoodPart = 0.1f; // metres, within which nobody walks past a pile that holds this part of the rest
    private const float MostPart = 0.6f; // of the rest, for which he leaves whatever he is about if it lies there
    private const float Calm = 66; // seconds of work for one price, in which a pile is worth leaving it only for these reasons
    private const float Hurry = 14; // seconds more, after which any pile is that holds at least this part of the rest
    private const float Resolve = 0.5f; // of that time, after which he fetches what lies about in many places if it is enough
    private const float LeastPart = 0.15f, WorthLeaving = 0.4f; // while there is not enough anywhere, work brings more than a few coins here and there
    private const float Detour = 80; // metres that fetching all of it elsewhere would cost him then
    private const float OneWay = 12; // metres between piles that are fetched together
    private const float OneMore = 20; // metres of them for the last few coins, however few
    private const float Variety = 9; // seconds at one place, after which he does not wait for its next guest
    private const float Refreshing = 400; // seconds until the same work is as good as new
    private const float Curiosity = 4; // how much better than that is what he has never done
    private const float Lingering = 8; // seconds in which the next guest steps up

    private readonly Clock _clock;
    private readonly SceneObject _rider;
    private readonly IItemHolder? _hands;
    private readonly List<IncomeHolder> _piles = [];
    private readonly List<(AddIncomeInteractionBehavior Payment, Chores Chores)> _places = [];
    private readonly Dictionary<SceneObject, double> _begun = []; // when he was last busy with what begins there
    private IncomeHolder? _pile;
    private bool _isBeingCollected;
    private Chore? _chore;
    private SceneObject? _start; // of the chore
    private PlaceValueNumberInt _lacking;
    private PlaceValueNumberInt _price; // what was missing when it was asked
    private PlaceValueNumberInt _lackingThen; // when last a fair part of it went into the purse
    private double _filled; // the time of that
    private double _asked; // when this price was
    private double _taken; // when he took up his chore

    public Earnings(World world, SceneObject rider, IItemHolder? hands, CurrencyType currency)
    {
        _clock = world.Clock;
        _rider = rider;
        _hands = hands;
        foreach (var payment in world.All<AddIncomeInteractionBehavior>())
        {
            if (payment.Currency.CurrencyType != currency || Chores.Around(payment, hands) is not { } chores) continue;
            if (payment.IncomeHolder is IncomeHolder pile) _piles.Add(pile);
            _places.Add((payment, chores));
        }
        if (currency == CurrencyType.Money) _piles.AddRange(world.All<RanchIncomeAggregator>().Select(static chest => chest.IncomeHolder));
    }

    /// <summary>Where he has something to do for guests, if he has begun with that.</summary>
    public ActorInteractablePlace? WorkPlace => _chore?.Place;

    /// <summary>He serves them there himself, and does not fetch or mend anything.</summary>
    public bool IsServing => _chore is Serving;

    /// <summary>Guests pay somewhere in this scene.</summary>
    public bool IsPossible => BestPlace() != null;

    /// <summary>The time that a price takes begins when it is asked, whatever comes before its coins.</summary>
    /// <param name="lacking">What is still missing.</param>
    public void Heed(PlaceValueNumberInt lacking)
    {
        var isNew = lacking > _lacking;
        _lacking = lacking;
        if (isNew)
        {
            _price = lacking;
            _asked = _clock.Time;
        }
        if (!isNew && (float)(_lackingThen - lacking) < (float)_price * FairPart) return;
        _lackingThen = lacking;
        _filled = _clock.Time;
    }

    /// <param name="lacking">What is still missing.</param>
    /// <returns>Nothing where no guests pay and nothing lies about that is worth the way.</returns>
    public SceneObject? FindWork(PlaceValueNumberInt lacking)
    {
        Heed(lacking);
        if (FindAtHand() is { } enough && enough != _pile)
        {
            _pile = enough;
            _isBeingCollected = false;
        }
        if (_pile is { IsWorking: true } pile && !IsPickedUp(pile)) return pile.Object;
        _pile = null;
        var still = _clock.Time - _filled;
        var haste = (float)(_clock.Time - _asked - Calm) / Hurry;
        var isAllThere = haste > Resolve && IsAllThere();
        if (isAllThere) haste = MathF.Max(haste, 1);
        if (Deliver(within: still < Overdue && haste < 1 ? float.PositiveInfinity : Setup + AFewSteps) is { } shelf) return shelf;
        var isBusy = _chore is Serving && _chore.GetNextStop() is { } guest && Way(guest) < Setup + AtHand;
        if (still > (isBusy ? Overdue : MostPatience) && Collect(least: 0, isHurried: haste > 0) is { } wayside) return wayside;
        if (haste > 0 && !isBusy && Collect(least: MathF.Max(1 - haste, isAllThere ? LeastPart : WorthLeaving), isHurried: true) is { } heap) return heap;
        if (_chore != null && GoOn(_chore, mayLinger: still < Patience && _clock.Time - _taken < Variety) is { } stop) return stop;
        _chore = null;
        if (Collect(least: still > Patience ? 0 : 1) is { } between) return between;
        return IsPossible ? BeginChore() ?? NearestPost() ?? Collect(least: 0) ?? BestPlace() : null;
    }

    /// <summary>Who has his arms full of what guests wait for brings it to them before he goes anywhere else.</summary>
    /// <param name="within">So many metres.</param>
    private SceneObject? Deliver(float within)
    {
        if (_hands is not { IsEmpty: false }) return null;
        if (_chore is not { IsLoaded: true })
        {
            var least = float.PositiveInfinity;
            Chore? nearest = null;
            foreach (var (_, chores) in _places)
            {
                if (chores.Loaded is not { } chore || chore.GetNextStop() is not { } stop || Way(stop) >= least) continue;
                least = Way(stop);
                nearest = chore;
            }
            if (nearest == null) return null;
            Begin(nearest, nearest.GetNextStop()!);
        }
        return GoOn(_chore!, mayLinger: false) is { } shelf && Way(shelf) < within ? shelf : null;
    }

    /// <summary>Who has served one guest stays for the next, unless it is time to pick something up.</summary>
    private SceneObject? GoOn(Chore chore, bool mayLinger)
    {
        if (chore.GetNextStop() is { } stop)
        {
            _begun[_start!] = _clock.Time;
            return stop;
        }
        return chore is Serving serving && mayLinger && _clock.Time - _begun[_start!] < Lingering ? serving.Post : null;
    }

    private SceneObject? BeginChore()
    {
        var best = 0f;
        foreach (var (payment, chores) in _places)
        {
            if (chores.Due is not { } chore || chore.GetNextStop() is not { } start) continue;
            var worth = Worth((float)payment.CurrentIncome * chore.Guests, start) * Freshness(start);
            if (worth > best)
            {
                _chore = chore;
                _start = start;
                best = worth;
            }
        }
        if (_chore == null) return null;
        Begin(_chore, _start!);
        return _start;
    }

    private void Begin(Chore chore, SceneObject start)
    {
        _chore = chore;
        _start = start;
        _begun[start] = _clock.Time;
        _taken = _clock.Time;
    }

    private SceneObject? NearestPost()
    {
        var nearest = new Nearest(_rider.Position);
        foreach (var (_, chores) in _places) nearest.Consider(chores.Serving?.Post);
        return nearest.Found;
    }

    /// <summary>Where to wait while helpers do all the work: at the pile that guests pay most onto.</summary>
    private SceneObject? BestPlace()
    {
        AddIncomeInteractionBehavior? best = null;
        foreach (var (payment, _) in _places)
            if (payment.IsWorking && (best == null || payment.CurrentIncome > best.CurrentIncome)) best = payment;
        return best?.IncomeHolder.Object;
    }

    /// <summary>The same work again and again is no fun, however well it pays.</summary>
    private float Freshness(SceneObject start)
    {
        if (!_begun.TryGetValue(start, out var last)) return Curiosity;
        var rest = MathF.Min((float)(_clock.Time - last + 1) / Refreshing, 1);
        return MathF.Pow(rest, _clock.Time - _asked > Calm ? 1 : 4); // what pays twice as much does not come twice as often, unless it is time
    }

    private float Worth(float coins, SceneObject where) => coins / Way(where);

    private float Way(SceneObject to) => Setup + Vector3.Distance(to.Position, _rider.Position);
}
