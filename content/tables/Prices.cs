/*
 * Makes one priced area for each payment mission, then links areas both ways where one payment
 * opens another; the indexer looks them up by mission.
 */
namespace Content.Tables;

/// <summary>What every place costs, and which payment opens which, as the missions tell it.</summary>
public sealed class Prices
{
    private readonly Dictionary<Mission, SpendAreaData> _areas = [];

    public Prices(GameResourcesConfig currencies)
    {
        foreach (var payment in MissionTable.All.Where(mission => mission.IsPayment))
        {
            var costs = payment.Price.Select(cost => new SpendAreaData.CostResource(currencies.GetResourceData(cost.Currency)!, new($"{cost.Amount}")));
            _areas.Add(payment, new() { UniqueID = payment.Name, Resources = [.. costs] });
        }
        // Needs all areas to exist first: an opener that had none yet would make the indexer
        // throw.
        foreach (var (payment, area) in _areas)
        {
            // Payments without an opener, or opened by another sort of mission, get no previous
            // area here.
            if (payment.Opener is not { IsPayment: true } opener) continue;
            this[opener].NextAreas.Add(area);
            area.PreviousAreas.Add(this[opener]);
        }
    }

    public SpendAreaData this[Mission payment] => _areas.GetValueOrDefault(payment) ?? throw payment.Line.Wrong("it has no price");
}
