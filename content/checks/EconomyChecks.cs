using Content.Sounds;
using Content.Tables;

/// <summary>What could be wrong with prices and earnings.</summary>
internal static class EconomyChecks
{
    public static void Run(Faults faults)
    {
        using var nothing = new Container("check");
        nothing.BindExisting(new GameSounds(new SoundBank()));
        var currencies = Currencies.Make(nothing);
        var prices = new Prices(currencies);
        foreach (var mission in MissionTable.All)
        {
            if (mission.Price == "") continue;
            foreach (var (currency, cost) in prices[mission].Resources)
                if (cost <= 0 || currency.ResourceItem == null) faults.Add(mission.Id, $"{cost} {currency} cannot be paid");
            if (mission.Scene != "Stables" && !(Prices.FindOpener(mission)?.Number < mission.Number))
                faults.Add(mission.Id, "its price does not appear in time");
        }
        foreach (var place in Earner.All)
            if (!place.Coins.SequenceEqual(place.Coins.Order())) faults.Add(place.Id, "earns less at a higher level");
        foreach (var twice in Earner.All.GroupBy(place => place.Pile).Where(group => group.Count() > 1)) faults.Add(twice.Key, "is the pile of two places");
        var levels = PlayerLevels.All.Levels;
        for (var i = 1; i < levels.Count; i++)
            if (levels[i].Level != levels[i - 1].Level + 1 || levels[i].MaxStars <= levels[i - 1].MaxStars)
                faults.Add("levels.tsv", $"level {levels[i].Level} does not follow the one before");
    }
}
