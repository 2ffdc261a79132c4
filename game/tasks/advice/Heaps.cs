namespace GameCore.Gameplay.Tasks;

/// <summary>Where coins come to lie in a scene: from guests, from horses, and from work that was done in the rider's absence.</summary>
internal sealed class Heaps
{
    private const float WorthSteps = 0.05f; // of what he lacks: he earns that in the time

    private readonly World _world;
    private readonly SceneObject _rider;

    public Heaps(World world, SceneObject rider, CurrencyType currency)
    {
        (_world, _rider) = (world, rider);
        foreach (var payment in world.All<AddIncomeInteractionBehavior>())
            if (payment.Currency.CurrencyType == currency && payment.IncomeHolder is IncomeHolder pile
                && payment.Object.FindAbove<ActorInteractablePlace>() != null)
                All.Add(pile);
        if (currency == CurrencyType.Money) All.AddRange(world.All<RanchIncomeAggregator>().Select(static chest => chest.IncomeHolder));
        var horses = world.All<HorseIncomeCalculator>().SelectMany(static stables => stables.IncomeHolders);
        All.AddRange(horses.Where(entry => entry.CurrencyType == currency).Select(static entry => entry.IncomeHolder));
    }

    public List<IncomeHolder> All { get; } = [];

    /// <summary>What is left for him on all of them.</summary>
    public float Lying
    {
        get
        {
            var coins = 0f;
            foreach (var pile in All) coins += LeftForHim(pile);
            return coins;
        }
    }

    /// <summary>If coins lie there.</summary>
    public IncomeHolder? Find(SceneObject place)
    {
        foreach (var pile in All)
            if (pile.Object == place && CoinsOn(pile) > 0) return pile;
        return null;
    }

    public static float CoinsOn(IncomeHolder pile) => pile.IsWorking && !pile.IsEmpty ? (float)pile.GetCurrentIncome() : 0;

    /// <summary>Coins on it, unless the pony who collects them is nearer: then they come into his purse without him.</summary>
    public float LeftForHim(IncomeHolder pile)
    {
        var isLeftToPony = _world.Find<IncomeCollectorAssistant>() is { IsActive: true, Object.Position: var pony }
            && pile.InteractionEntityType.HasFlag(InteractionEntityType.CollectAssistant)
            && Vector3.Distance(pony, pile.Object.Position) < Vector3.Distance(_rider.Position, pile.Object.Position);
        return isLeftToPony ? 0 : CoinsOn(pile);
    }

    /// <summary>Nobody who lacks so much is led aside for next to nothing.</summary>
    public bool Matters(IncomeHolder pile, float missing) => LeftForHim(pile) > missing * WorthSteps;
}
