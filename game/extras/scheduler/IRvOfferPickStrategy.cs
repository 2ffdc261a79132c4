namespace GameCore.Gameplay.Advertisement;

/// <summary>Chooses among the offers that may come. What it picks loses weight, whether it is then seen or not.</summary>
public interface IRvOfferPickStrategy
{
    IReadOnlyList<RvOfferPopupEntry> Pick(IReadOnlyList<RvOfferPopupEntry> available, RvOfferPopupSchedulerSaveData saveData, float decayFactor);
}

/// <summary>One, by chance and by their weights. Without any weight all are alike.</summary>
public sealed class WeightedRvOfferPickStrategy(Random chance) : IRvOfferPickStrategy
{
    public IReadOnlyList<RvOfferPopupEntry> Pick(IReadOnlyList<RvOfferPopupEntry> available, RvOfferPopupSchedulerSaveData saveData, float decayFactor)
    {
        if (available.Count == 0) return [];
        var total = available.Sum(saveData.WeightOf);
        var left = chance.NextSingle() * total;
        var chosen = total <= 0 ? available.GetRandom(chance)! : available.FirstOrDefault(entry => (left -= saveData.WeightOf(entry)) <= 0, available[^1]);
        saveData.Decay(chosen, decayFactor);
        return [chosen];
    }
}

/// <summary>All that have priority, or else one by its weight.</summary>
public sealed class PriorityRvOfferPickStrategy(WeightedRvOfferPickStrategy fallback) : IRvOfferPickStrategy
{
    public IReadOnlyList<RvOfferPopupEntry> Pick(IReadOnlyList<RvOfferPopupEntry> available, RvOfferPopupSchedulerSaveData saveData, float decayFactor)
    {
        RvOfferPopupEntry[] first = [.. available.Where(static entry => entry.IsPriority)];
        foreach (var entry in first) saveData.Decay(entry, decayFactor);
        return first.Length > 0 ? first : fallback.Pick(available, saveData, decayFactor);
    }
}
