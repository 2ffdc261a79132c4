namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Where a player goes who lacks something that guests pay. If enough of it lies in heaps he picks that up; otherwise he does whatever brings the
/// most for its time. What he has been shown stays until he has been there, until nothing is to be had there, or until he walks another way; whatever
/// else has changed meanwhile counts from then on.
/// </summary>
internal sealed class Earnings
{
    private const float Turning = 1; // seconds that it costs to turn to something else, besides the way
    private const float NextGuest = 6; // seconds until one comes where he is waited for
    private const float Paying = 8; // seconds at most, from the end of the work to the last coin
    private const float AtHand = 5; // metres: nobody understands why he is led past such a heap
    private const float InSight = 8; // metres: nor away from one that is all he needs, and that he sees
    private const float There = 2; // also in metres
    private const float Glance = 0.5f; // seconds between two looks at what lies at hand

    private readonly Clock _clock;
    private readonly Course _course;
    private readonly SceneObject _rider;
    private readonly Heaps _heaps;
    private readonly List<(AddIncomeInteractionBehavior Payment, Chores Chores)> _places = [];
    private readonly List<Job> _jobs = [], _round = [];
    private Job? _job;
    private double _patience; // until when he waits for a guest there
    private double _looksAgainAt;
    private SceneObject? _price; // to which he has to come back
    private bool _isEnough; // lies about
    private bool _isLoaded, _isAwaited; // he has in his arms what some place takes, and what a guest waits for right now
    private bool _hasNews; // since he set out

    public Earnings(World world, SceneObject rider, IItemHolder? hands, CurrencyType currency)
    {
        _clock = world.Clock;
        _rider = rider;
        _course = new(rider, world.Space.Ways);
        _heaps = new(world, rider, currency);
        foreach (var payment in world.All<AddIncomeInteractionBehavior>())
        {
            if (payment.Currency.CurrencyType != currency || Chores.Around(payment, hands) is not { } chores) continue;
            _places.Add((payment, chores));
        }
    }

    /// <summary>Where he goes for coins.</summary>
    public SceneObject? Goal => _job?.Goal;

    /// <summary>Where he has something to do for guests, if he has begun with that.</summary>
    public ActorInteractablePlace? WorkPlace => _job?.Chore?.Place;

    /// <summary>What he does there is to bring them this.</summary>
    public ItemData? Brought => _job?.Chore?.Brought;

    /// <summary>He serves them there himself, and does not fetch or mend anything.</summary>
    public bool IsServing => _job?.Chore is Serving;

    /// <summary>He is about to pick up what lies closer to him than that.</summary>
    public bool IsNearCoins(SceneObject other) => _job is { Pile: { } pile } && Heaps.CoinsOn(pile) > 0 && DistanceTo(pile.Object) < DistanceTo(other);

    /// <summary>Guests pay somewhere in this scene.</summary>
    public bool IsPossible => _places.Exists(static place => place.Payment.IsWorking);

    /// <summary>All heaps together.</summary>
    public float Lying => _heaps.Lying;

    /// <param name="lacking">What is still missing.</param>
    /// <param name="price">Where he will pay, if that is known.</param>
    /// <param name="isFree">He has been where he was shown, be it on the way.</param>
    /// <returns>Nothing where no guests pay and nothing lies about.</returns>
    public SceneObject? FindWork(PlaceValueNumberInt lacking, SceneObject? price = null, bool isFree = false)
    {
        if (_job is { Pile.IsBeingCollected: true }) return _job.Value.Goal; // for that moment the coins are neither there nor in the purse
        var missing = (float)lacking;
        var isEnough = Lying >= missing;
        var isLoaded = _places.Exists(static place => place.Chores.Loaded != null);
        var isAwaited = _places.Exists(static place => place.Chores.Loaded is { IsAwaited: true });
        _hasNews |= isEnough && !_isEnough || isLoaded && !_isLoaded && _job?.Chore is not { IsLoaded: true }
            || isAwaited && !_isAwaited && _job?.Chore is not { IsAwaited: true };
        var isOther = price != _price;
        (_price, _isEnough, _isLoaded, _isAwaited) = (price, isEnough, isLoaded, isAwaited);
        if (isOther || isFree || !GoesOn() || IsLedPastCoins(missing)) Begin(missing);
        return _job?.Goal;
    }

    /// <summary>What he is about is not done yet, and he does not turn away from it.</summary>
    private bool GoesOn()
    {
        if (_job is not { } job) return false;
        if (_isAwaited && job.Chore is { Brought: not null, IsLoaded: false }) return false; // he has taken up something else, and that is waited for
        var stop = job.Chore != null ? job.Chore.GetNextStop() : Heaps.CoinsOn(job.Pile!) > 0 ? job.Goal : null;
        if (stop != null && DistanceTo(job.Goal) > There && job.Chore?.IsOpenAt(job.Goal) == true) stop = job.Goal;
        if (stop == null ? !IsWaiting(job) : stop != job.Goal && _hasNews) return false;
        if (stop != null) _job = job with { Goal = stop, IsWaiting = false };
        if (stop != null && stop != job.Goal) _course.SetOut(stop.Position);
        return !_course.HasTurnedAway();
    }

    /// <summary>He is still on his way to where there will be something to do, or has not stood there for long.</summary>
    private bool IsWaiting(in Job job)
    {
        if (!job.IsWaiting || LacksGoods(job.Chore)) return false;
        var isThere = DistanceTo(job.Goal) < There;
        if (!isThere) _patience = Math.Max(_patience, _clock.Time + NextGuest);
        return !(isThere && _hasNews) && _clock.Time < _patience;
    }

    /// <summary>Nobody waits beside a muddy horse that waits for soap, whoever brings it.</summary>
    private bool LacksGoods(Chore? serving)
    {
        foreach (var (_, chores) in _places)
            if (serving != null && chores.Serving == serving) return chores.IsHeldUp || chores.Due is { } first && first != serving;
        return false;
    }

    /// <summary>
    /// Since he set out, a heap has become enough alone, or he has come by one, that saves him most of the way or lies in sight; or beside him lies no
    /// less than where he is led, or waits somebody who pays all of it. Who has come to such a one stays there, whatever is in his arms.
    /// </summary>
    private bool IsLedPastCoins(float missing)
    {
        if (_clock.Time < _looksAgainAt || _job is not { } job) return false;
        _looksAgainAt = _clock.Time + Glance;
        if (job.Pile == null && FindBegun() is { } begun && begun.Goal != job.Goal) return true;
        if (job.Pile == null || job.Coins < missing) // whatever is in his arms
        {
            if (FindStay(missing) is { } stay && stay.Goal != job.Goal && DistanceTo(stay.Goal) < There) return true;
            foreach (var pile in _heaps.All)
                if (_heaps.LeftForHim(pile) >= missing && IsWithin(AtHand, pile.Object)) return true;
        }
        if (job.Chore is { IsLoaded: true } || IsWithin(AtHand, job.Goal)) return false; // guests wait for what he brings
        if (FindStay(missing) != null) return true;
        var (way, isSeen) = (WayOver(job.Goal), job.Coins >= missing && IsWithin(InSight, job.Goal));
        foreach (var pile in _heaps.All)
        {
            var coins = _heaps.LeftForHim(pile);
            if (coins >= MathF.Min(missing, job.Coins) && IsWithin(coins < missing || isSeen ? AtHand : InSight, pile.Object)) return true;
            if (coins >= missing && WayOver(pile.Object) < way / 2 && IsAhead(pile.Object)) return true;
        }
        return false;

        bool IsAhead(SceneObject pile) => Vector3.Distance(pile.Position, job.Goal.Position) < DistanceTo(job.Goal);
    }

    private void Begin(float missing)
    {
        _jobs.Clear();
        foreach (var pile in _heaps.All)
            if (_heaps.LeftForHim(pile) is > 0 and var coins) _jobs.Add(new(pile.Object, coins, WayTo(pile.Object), Pile: pile));
        if (!_isEnough) FindChores();
        if (FindStay(missing) is { } stay) _jobs.Add(stay);
        _hasNews = false;
        _job = FindShortest(missing) ?? FindBegun() ?? FindBest(missing) ?? FindIdleness();
        if (_job is not { } job) return;
        _patience = _clock.Time + job.Seconds;
        _course.SetOut(job.Goal.Position);
    }

    /// <summary>
    /// Nobody is led away from a guest who waits for nothing but him, or whom he has served, and who then pays all that is missing. Who still needs
    /// something does not.
    /// </summary>
    private Job? FindStay(float missing)
    {
        foreach (var (payment, chores) in _places)
        {
            if (chores.Serving is not { } serving || payment.IncomeHolder is not IncomeHolder pile) continue;
            var work = serving.IsBeingPaid ? null : serving.GetNextStop();
            if (work == null && (!serving.IsBeingPaid || chores.Due is { IsAwaited: true })) continue;
            var (lying, coins) = (Heaps.CoinsOn(pile), (float)payment.CurrentIncome);
            if (lying >= missing || lying + coins < missing || !IsWithin(AtHand, work ?? pile.Object)) continue;
            return work == null
                ? new(pile.Object, lying + coins, Paying, Pile: pile, IsWaiting: true)
                : new(work, lying + coins, serving.Seconds + Paying, serving, pile);
        }
        return null;
    }

    /// <summary>A guest with whom he has begun, or to whom he has just brought something, and who waits for nothing but him now is only a step away.</summary>
    private Job? FindBegun()
    {
        foreach (var (payment, chores) in _places)
        {
            if (chores.Serving is not { } serving || !serving.IsBegun && (_job?.Chore is not Errand errand || errand.Place != serving.Place)) continue;
            if (serving.GetNextStop() is { } post && IsWithin(AtHand, post)) return new(post, (float)payment.CurrentIncome, serving.Seconds, serving);
        }
        return null;
    }

    /// <summary>Who has his arms full of what guests wait for begins nothing else before they have it, and fills no other shelf.</summary>
    private void FindChores()
    {
        if (_isLoaded) _jobs.Clear();
        foreach (var (payment, chores) in _places)
        {
            if (!payment.IsWorking) continue;
            var coins = (float)payment.CurrentIncome;
            if ((_isLoaded ? chores.Loaded : chores.Due) is { } chore && (chore.IsAwaited || !_isAwaited) && chore.GetNextStop() is { } stop)
                _jobs.Add(new(stop, coins * chore.Guests, WayTo(stop) + chore.Seconds, chore));
            else if (!_isLoaded && chores.Serving is { Post: { } post } serving)
                _jobs.Add(new(post, coins, WayTo(post) + NextGuest + serving.Seconds, serving, IsWaiting: true));
        }
    }

    /// <summary>
    /// The heap that is enough alone and lies best on the way to the price: one beside him, or else in sight, if there is any. Before one further away
    /// comes a round over smaller ones, if that is shorter.
    /// </summary>
    private Job? FindShortest(float missing)
    {
        if ((FindShortest(missing, AtHand) ?? FindShortest(missing, InSight)) is { } near) return near;
        return FindShortest(missing, float.PositiveInfinity) is not { } far ? null
            : FindRound(missing, far.Seconds + ToPrice(far.Goal) / Chore.Pace) ?? far;
    }

    /// <summary>The first of several heaps that are enough together, each the nearest to the one before it, if that takes less than so many seconds.</summary>
    private Job? FindRound(float missing, float most)
    {
        _round.Clear();
        foreach (var job in _jobs)
            if (job is { Pile: { } pile, IsWaiting: false } && _heaps.Matters(pile, missing)) _round.Add(job);
        var (first, here, seconds) = (default(Job?), _rider.Position, 0f);
        while (missing > 0 && _round.Count > 0)
        {
            var next = 0;
            for (var i = 1; i < _round.Count; i++)
                if (Vector3.Distance(here, _round[i].Goal.Position) < Vector3.Distance(here, _round[next].Goal.Position)) next = i;
            var job = _round[next];
            _round.RemoveAt(next);
            first ??= job;
            missing -= job.Coins;
            seconds += Vector3.Distance(here, job.Goal.Position) / Chore.Pace + Turning;
            here = job.Goal.Position;
            if (missing <= 0) seconds += ToPrice(job.Goal) / Chore.Pace;
            if (seconds > most) return null;
        }
        return first;
    }

    private Job? FindShortest(float missing, float within)
    {
        var (best, least) = (default(Job?), float.PositiveInfinity);
        foreach (var job in _jobs)
        {
            if (job.Pile == null || job.Coins < missing || !IsWithin(within, job.Goal)) continue;
            var seconds = job.Seconds + ToPrice(job.Goal) / Chore.Pace;
            if (seconds < least) (best, least) = (job, seconds);
        }
        return best;
    }

    private bool IsWithin(float metres, SceneObject goal) =>
        float.IsInfinity(metres) || DistanceTo(goal) < metres && _course.Walk(_rider.Position, goal.Position) < metres;

    /// <summary>What brings the most coins for its time.</summary>
    private Job? FindBest(float missing)
    {
        var (best, most) = (default(Job?), 0f);
        foreach (var job in _jobs)
            if (MathF.Min(job.Coins, missing) / job.Seconds is var pace && pace > most) (best, most) = (job, pace);
        return best;
    }

    /// <summary>Helpers do it all, and nothing lies there yet.</summary>
    private Job? FindIdleness()
    {
        foreach (var (payment, _) in _places)
            if (payment.IsWorking && payment.IncomeHolder is IncomeHolder pile)
                _jobs.Add(new(pile.Object, (float)payment.CurrentIncome, WayTo(pile.Object) + NextGuest, Pile: pile, IsWaiting: true));
        return FindBest(float.PositiveInfinity);
    }

    private float WayTo(SceneObject goal) => DistanceTo(goal) / Chore.Pace + (goal == _job?.Goal ? 0 : Turning);

    /// <summary>In metres, from him to the price.</summary>
    private float WayOver(SceneObject goal) => DistanceTo(goal) + ToPrice(goal);

    private float ToPrice(SceneObject goal) => _price == null ? 0 : Vector3.Distance(goal.Position, _price.Position);

    /// <summary>On the ground: in the saddle he is no further away.</summary>
    private float DistanceTo(SceneObject goal) => Flattening.Flat(goal.Position - _rider.Position).Length();

    /// <summary>One thing that he can do for coins.</summary>
    /// <param name="Goal">Where he goes for it now.</param>
    /// <param name="Coins">What it brings,</param>
    /// <param name="Seconds">and how long that takes, with the way.</param>
    /// <param name="Chore">What he does for guests, unless he picks up</param>
    /// <param name="Pile">what lies there.</param>
    /// <param name="IsWaiting">There is nothing to do yet.</param>
    private readonly record struct Job(
        SceneObject Goal, float Coins, float Seconds, Chore? Chore = null, IncomeHolder? Pile = null, bool IsWaiting = false);
}
