namespace GameCore.Gameplay.Tasks;

/// <summary>
/// What a player does best who lacks something that guests pay. Everything that he can do has one cost: the seconds until he has it all, if
/// he does this next and the best that there is afterwards. What he has done a lot just now seems longer to him.
/// </summary>
internal sealed class Earnings
{
    private const float Beginning = 1.5f; // seconds that turning to anything takes
    private const float Resolve = 4; // seconds that something else must save him before he leaves what he is about
    private const float AtHand = 3.5f; // seconds
    private const float AtPost = 3; // metres from a guest's place
    private const float NextGuest = 6; // seconds until one comes whom he serves,
    private const float Idling = 20; // or one whom a helper serves
    private const float Payday = 2; // seconds until what he has worked for lies there, and he has picked it up
    private const float Enough = 5; // seconds of one kind of work, after which more of it seems twice as long,
    private const float MostTired = 3; // times as long as it is, and no longer: nobody crosses the land to get away from guests who wait
    private const float Memory = 150; // until this many seconds later, when most of that is forgotten
    private const float Patience = 50; // seconds of earning for one price, after which he only wants to be done,
    private const float HalfOfIt = 25; // and before which guests come first
    private const float LeastPart = 0.1f; // of what is missing, for which he turns aside

    private static readonly object Heaps = new(), Idleness = new(); // all of them are the same work

    private readonly Clock _clock;
    private readonly SceneObject _rider;
    private readonly List<IncomeHolder> _piles = [];
    private readonly List<(AddIncomeInteractionBehavior Payment, Chores Chores)> _places = [];
    private readonly Dictionary<object, (float Seconds, double Time)> _spent = []; // on each kind of work, and when that was so much
    private readonly List<Job> _jobs = [];
    private Job? _job;
    private double _seen; // when he was last asked
    private float _earning; // seconds, for this price
    private SceneObject? _price; // to which he has to come back

    public Earnings(World world, SceneObject rider, IItemHolder? hands, CurrencyType currency)
    {
        _clock = world.Clock;
        _rider = rider;
        foreach (var payment in world.All<AddIncomeInteractionBehavior>())
        {
            if (payment.Currency.CurrencyType != currency || Chores.Around(payment, hands) is not { } chores) continue;
            if (payment.IncomeHolder is IncomeHolder pile) _piles.Add(pile);
            _places.Add((payment, chores));
        }
        if (currency == CurrencyType.Money) _piles.AddRange(world.All<RanchIncomeAggregator>().Select(static chest => chest.IncomeHolder));
        var horses = world.All<HorseIncomeCalculator>().SelectMany(static stables => stables.IncomeHolders);
        _piles.AddRange(horses.Where(entry => entry.CurrencyType == currency).Select(static entry => entry.IncomeHolder));
    }

    /// <summary>Where he has something to do for guests, if he has begun with that.</summary>
    public ActorInteractablePlace? WorkPlace => (_job?.Work as Chore)?.Place;

    /// <summary>He serves them there himself, and does not fetch or mend anything.</summary>
    public bool IsServing => _job?.Work is Serving;

    /// <summary>Guests pay somewhere in this scene.</summary>
    public bool IsPossible
    {
        get
        {
            foreach (var (payment, _) in _places)
                if (payment.IsWorking) return true;
            return false;
        }
    }

    /// <param name="lacking">What is still missing.</param>
    /// <param name="price">Where he will pay, if that is known.</param>
    /// <returns>Nothing where no guests pay and nothing lies about that is worth the way.</returns>
    public SceneObject? FindWork(PlaceValueNumberInt lacking, SceneObject? price = null)
    {
        _price = price;
        var missing = (float)lacking;
        Tire();
        if (_job is { Pile.IsBeingCollected: true }) return _job.Value.Goal; // for that moment the coins are neither there nor in the purse
        _jobs.Clear();
        FindPiles(missing * LeastPart);
        FindChores();
        _job = Choose(missing);
        return _job?.Goal;
    }

    /// <summary>Time that he spends on something counts against it, and is forgotten by and by.</summary>
    private void Tire()
    {
        const float Pause = 1; // nobody has asked meanwhile, so he was about something else
        var passed = (float)(_clock.Time - _seen);
        _seen = _clock.Time;
        _earning = passed < Pause ? _earning + passed : 0;
        if (_job is { } job && passed < Pause && IsAt(job)) _spent[job.Kind] = (SpentOn(job.Kind) + passed, _clock.Time);
    }

    /// <summary>Nobody has had enough of serving guests to whom he is only on his way.</summary>
    private bool IsAt(Job job) => job.Work is not Serving || Vector3.Distance(job.Goal.Position, _rider.Position) < AtPost;

    private float SpentOn(object kind) =>
        _spent.TryGetValue(kind, out var spent) ? spent.Seconds * MathF.Exp((float)(spent.Time - _clock.Time) / Memory) : 0;

    private void FindPiles(float least)
    {
        foreach (var pile in _piles)
            if (pile.IsWorking && !pile.IsEmpty && (float)pile.GetCurrentIncome() is var coins && coins >= least)
                _jobs.Add(new(Heaps, pile.Object, coins, Way(pile.Object), pile));
    }

    /// <summary>Who has his arms full of what guests wait for begins nothing else before they have it.</summary>
    private void FindChores()
    {
        var isLoaded = false;
        foreach (var (_, chores) in _places) isLoaded |= chores.Loaded != null;
        foreach (var (payment, chores) in _places)
        {
            if (!payment.IsWorking) continue;
            var coins = (float)payment.CurrentIncome;
            if ((isLoaded ? chores.Loaded : chores.Due) is { } chore && chore.GetNextStop() is { } stop)
                _jobs.Add(new(chore, stop, coins * chore.Guests, Way(stop) + chore.Seconds + Payday));
            else if (isLoaded)
                continue;
            else if (chores.Serving is { Post: { } post } serving)
                _jobs.Add(new(serving, post, coins, Way(post) + NextGuest + serving.Seconds + Payday, IsWaiting: true));
            else if (payment.IncomeHolder is IncomeHolder pile)
                _jobs.Add(new(Idleness, pile.Object, coins, Way(pile.Object) + Idling, IsWaiting: true));
        }
    }

    /// <summary>Among guests he goes to the best, though he may have had enough of them. Then he may rather pick up what lies there.</summary>
    private Job? Choose(float missing)
    {
        var pace = 0f; // coins a second, for whatever is still missing then
        foreach (var job in _jobs) pace = MathF.Max(pace, MathF.Min(job.Coins, missing) / (job.Seconds + WayBack(job)));
        var (guests, fewest) = (default(Job?), float.PositiveInfinity);
        foreach (var job in _jobs)
            if (job.Work is Chore && Cost(job, missing, pace, MostTired) is var cost && cost < fewest) (guests, fewest) = (job, cost);
        var (best, least) = (guests, guests is { } chosen ? Cost(chosen, missing, pace) : float.PositiveInfinity);
        foreach (var job in _jobs)
            if (job.Work is not Chore && Cost(job, missing, pace) is var cost && cost < least) (best, least) = (job, cost);
        return best;
    }

    private float Cost(Job job, float missing, float pace, float mostTired = float.PositiveInfinity)
    {
        var afterwards = job.Coins < missing ? (missing - job.Coins) / pace : WayBack(job);
        if (IsHalfDone(job)) return afterwards + job.Seconds - Resolve;
        var isLast = job.Pile != null && job.Coins >= missing && job.Seconds < AtHand; // nobody is too tired for that
        return afterwards + job.Seconds * (isLast ? 1 : 1 + MathF.Min(TiredOf(job, missing), mostTired - 1));
    }

    /// <summary>
    /// The longer one price takes, the less he minds fetching what lies there, or doing the same once more if that is all he needs. At first guests come
    /// before heaps. So chance makes neither a purse that is full at once nor a very long wait.
    /// </summary>
    private float TiredOf(Job job, float missing)
    {
        var tired = SpentOn(job.Kind) / Enough;
        var left = (Patience - _earning) / HalfOfIt;
        if (job.Pile != null) return tired * MathF.Max(job.Coins < missing ? left : left - 1, 0); // who sees all that he needs lie there is done sooner
        return job.Coins < missing ? tired : tired * Math.Clamp(left, 0, 1);
    }

    /// <summary>A way to coins needs no resolve, since each step makes it shorter.</summary>
    private bool IsHalfDone(Job job) => job is { Pile: null, IsWaiting: false } && _job is { } now && now.Work == job.Work;

    private float WayBack(Job job)
    {
        var end = job.Work is Chore chore ? chore.Place.Object : job.Goal;
        return _price == null ? 0 : Vector3.Distance(end.Position, _price.Position) / Chore.Pace;
    }

    private float Way(SceneObject to) => Beginning + Vector3.Distance(to.Position, _rider.Position) / Chore.Pace;

    /// <summary>One thing that he can do for coins.</summary>
    /// <param name="Work">What he does.</param>
    /// <param name="Goal">Where he goes for it now.</param>
    /// <param name="Coins">What it brings,</param>
    /// <param name="Seconds">and how long that takes, with the way.</param>
    /// <param name="Pile">The coins, if they are there already.</param>
    /// <param name="IsWaiting">There is nothing to do yet.</param>
    private readonly record struct Job(
        object Work, SceneObject Goal, float Coins, float Seconds, IncomeHolder? Pile = null, bool IsWaiting = false)
    {
        /// <summary>For one who has had enough of that.</summary>
        public object Kind => Work is Chore chore ? chore.Kind : Work;
    }
}
