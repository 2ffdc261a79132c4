using Content.Levels;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Goes through the story with the least purse that anybody can have, and names each price that it cannot pay. Coins never run out
/// once a place earns them; planks are sawn from wood, one for one, once a saw has been used. It may get all that somebody has, so wood is
/// no price from then on.
/// </summary>
internal sealed class PriceLedger(Predicate<Mission> opensEarningPlace)
{
    private readonly Dictionary<CurrencyType, long> _purse = [];
    private bool _isEarning, _hasSaw;

    public static void Check(Faults faults)
    {
        HashSet<Mission> opening = [.. PlayedScene.All.SelectMany(PaymentsOfEarningPlaces)];
        foreach (var (mission, currency) in new PriceLedger(opening.Contains).Unpayable(MissionTable.All))
            faults.Add(mission.Line.Where, $"its price in {currency} cannot be earned by then");
    }

    public IEnumerable<(Mission Mission, CurrencyType Currency)> Unpayable(IEnumerable<Mission> story)
    {
        foreach (var mission in story)
        {
            foreach (var (currency, amount) in mission.Price)
                if (!Pay(currency, amount) || currency == CurrencyType.Wood && _hasSaw) yield return (mission, currency);
            foreach (var (currency, amount) in mission.SureDrops) Add(currency, amount);
            if (mission.Kind == MissionKind.TakeUpResource) Add(mission.Target<CurrencyType>(), mission.Amount);
            _hasSaw |= mission.Kind == MissionKind.ConvertResource;
            _isEarning |= opensEarningPlace(mission);
        }
    }

    private static IEnumerable<Mission> PaymentsOfEarningPlaces(PlayedScene scene) => SceneryFile.Read(scene.File).Marks
        .Where(mark => mark.Kind == MarkKind.Pay && PlaceRow.Find(scene.Level, mark.Place.Name) is { Coins.Length: > 0 })
        .SelectMany(static mark => mark.Missions);

    private bool Pay(CurrencyType currency, long amount)
    {
        if (currency == CurrencyType.Money && _isEarning) return true;
        var taken = Math.Min(amount, _purse.GetValueOrDefault(currency));
        Add(currency, -taken);
        return taken == amount || currency == CurrencyType.Plank && _hasSaw && Pay(CurrencyType.Wood, amount - taken);
    }

    private void Add(CurrencyType currency, long amount) => _purse[currency] = _purse.GetValueOrDefault(currency) + amount;
}
