namespace GameCore.Gameplay.Tasks;

/// <summary>Leads a player who lacks coins, wood or planks to where they come from, through a door if need be.</summary>
public sealed class Provisions(World world, IPlayer player, IGameResourcesService wallet, IResourceSpendingService spending, ISaveService saves,
    Supplies? supplies = null)
{
    private readonly Dictionary<string, int> _fees = []; // the highest of each scene

    private Earnings Earnings => field ??= new(world, player.CameraTarget, (player as IItemHolderOwner)?.ItemHolder, CurrencyType.Money);

    private Timber Timber => field ??= new(world, player, wallet, saves, supplies);

    private CoinsOnTheWay CoinsOnTheWay => field ??= new(world, player.CameraTarget);

    private Doors Doors => field ??= new(world);

    /// <summary>Guests pay more there than here, as far as places were built when he came here.</summary>
    public bool PaysBetter(string scene) => world.Scenes.Current is { } here && FeeIn(scene) > FeeIn(here.Name);

    private int FeeIn(string scene)
    {
        if (_fees.TryGetValue(scene, out var most)) return most;
        foreach (var stand in supplies?.Stands ?? [])
            if (stand.Scene == scene && stand.Coins > most && saves.Load<PlaceBuilder.SaveData>(stand.BuilderID).IsPlaced) most = stand.Coins;
        return _fees[scene] = most;
    }

    /// <summary>Where he goes first who is sent there: over coins that lie on his way, if he needs them for what he pays next.</summary>
    public SceneObject FindFirst(SceneObject goal) => Missing is > 0 and var missing ? CoinsOnTheWay.Before(goal, missing) : goal;

    /// <summary>He needs coins, and those get him further.</summary>
    public bool Matters(IncomeHolder pile) => Missing is > 0 and var missing && CoinsOnTheWay.Matters(pile, missing);

    /// <summary>So many coins more than he has are in the next price of the story, be it that some missions come before it.</summary>
    private float Missing
    {
        get
        {
            PlaceValueNumberInt owed = 0;
            foreach (var area in world.Find<TaskLoader>()?.NextPayment?.SpendAreaDatas ?? []) owed += spending.GetOwedAmount(area, CurrencyType.Money);
            return (float)(owed - wallet.GetCount(CurrencyType.Money));
        }
    }

    /// <summary>Coins can be earned in this scene.</summary>
    public bool HasGuests => Earnings.IsPossible;

    /// <summary>Coins that can be picked up in this scene.</summary>
    public float Lying => Earnings.Lying;

    /// <summary>Where coins are being earned with work, while that is so.</summary>
    public ActorInteractablePlace? WorkPlace => Earnings.WorkPlace;

    /// <summary>Where coins are being earned with work, if that is what leads him there now.</summary>
    public ActorInteractablePlace? WorkAt(SceneObject goal) => Earnings.Goal == goal ? Earnings.WorkPlace : null;

    /// <summary>What guests wait for there, if he is to bring them something.</summary>
    public ItemData? Brought => Earnings.Brought;

    /// <summary>By serving guests there, rather than by fetching what they need.</summary>
    public bool IsServing => Earnings.IsServing;

    /// <summary>
    /// The saw is set to work first, and is emptied last, unless all that is lacking lies at hand: then he need not come back for it. Where no
    /// guests pay, the timber of the scene comes before the way home.
    /// </summary>
    /// <param name="price">With what is still lacking of each part.</param>
    /// <param name="place">Where it will be paid.</param>
    public SceneObject? Find(List<TaskResource> price, SceneObject? place = null)
    {
        TaskResource? coins = null;
        var wood = 0f;
        var planks = 0f;
        foreach (var part in price)
        {
            if (part.RemainCost <= 0) continue;
            if (part.Currency.CurrencyType == CurrencyType.Money) coins = part;
            else if (part.Currency.CurrencyType == CurrencyType.Wood) wood = (float)part.RemainCost;
            else if (part.Currency.CurrencyType == CurrencyType.Plank) planks = (float)part.RemainCost;
        }
        if (planks > 0 && Timber.StartSawing(planks) is { } work) return work;
        if (planks > 0 && Timber.FindPlanksAtHand(planks) is { } pile && !(coins != null && Earnings.IsNearCoins(pile))) return pile;
        if (coins != null && Earnings.IsPossible) return FindCoins(coins.RemainCost, place);
        if (planks > 0) return FindPlanks(planks);
        if (wood > 0) return FindWood();
        return coins == null ? null : FindCoins(coins.RemainCost, place);
    }

    private SceneObject? FindCoins(PlaceValueNumberInt lacking, SceneObject? place) =>
        Earnings.FindWork(lacking, place, CoinsOnTheWay.IsTaken)
        ?? (supplies == null || supplies.CoinScene == world.Scenes.Current?.Name ? null : Doors.To(supplies.CoinScene));

    /// <summary>So many planks lie on the piles of the saws.</summary>
    public bool HasSawn(float planks) => Timber.Sawn >= planks;

    public SceneObject? FindWood() => Timber.FindWood();

    public SceneObject? FindPlanks(float lacking) => Timber.FindPlanks(lacking);
}
