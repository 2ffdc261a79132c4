namespace GameCore.Gameplay.Tasks;

/// <summary>Where coins come to lie in a scene: from guests, from horses, and from work that was done in the rider's absence.</summary>
internal sealed class Heaps
{
    public Heaps(World world, CurrencyType currency)
    {
        foreach (var payment in world.All<AddIncomeInteractionBehavior>())
            if (payment.Currency.CurrencyType == currency && payment.IncomeHolder is IncomeHolder pile
                && payment.Object.FindAbove<ActorInteractablePlace>() != null)
                All.Add(pile);
        if (currency == CurrencyType.Money) All.AddRange(world.All<RanchIncomeAggregator>().Select(static chest => chest.IncomeHolder));
        var horses = world.All<HorseIncomeCalculator>().SelectMany(static stables => stables.IncomeHolders);
        All.AddRange(horses.Where(entry => entry.CurrencyType == currency).Select(static entry => entry.IncomeHolder));
    }

    public List<IncomeHolder> All { get; } = [];

    /// <summary>All together.</summary>
    public float Lying
    {
        get
        {
            var coins = 0f;
            foreach (var pile in All) coins += CoinsOn(pile);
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
}
