namespace Content.Tables;

/// <summary>What every place costs, and which payment opens which, as the missions tell it.</summary>
public sealed class Prices
{
    private readonly Dictionary<string, SpendAreaData> _areas = [];

    public Prices(GameResourcesConfig currencies)
    {
        foreach (var mission in MissionTable.All)
            if (mission.Price != "") _areas.Add(mission.Name, new() { UniqueID = mission.Name, Resources = [.. Read(mission.Price, currencies)] });
        foreach (var mission in MissionTable.All)
        {
            if (mission.Price == "" || FindOpener(mission) is not { } opener || !_areas.TryGetValue(opener.Name, out var before)) continue;
            before.NextAreas.Add(this[mission]);
            this[mission].PreviousAreas.Add(before);
        }
    }

    public SpendAreaData this[Mission mission] => _areas[mission.Name];

    /// <summary>The mission whose end makes a price appear. In the stables something that belongs to no mission is cleared away instead.</summary>
    public static Mission? FindOpener(Mission payment) => Array.Find(MissionTable.All, mission => mission.Opens.Contains($"price: {payment.Target}"));

    /// <summary>As in "Money=150 Wood=20".</summary>
    private static IEnumerable<SpendAreaData.CostResource> Read(string price, GameResourcesConfig currencies)
    {
        foreach (var part in price.Split(' '))
        {
            if (part.Split('=') is not [var name, var amount]) throw new FormatException($"\"{price}\" is no price.");
            yield return new(currencies.GetResourceData(Enum.Parse<CurrencyType>(name))!, new(amount));
        }
    }
}
