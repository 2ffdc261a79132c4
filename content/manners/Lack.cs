using Content.Tables;

namespace Content.Manners;

/// <summary>What the rider says who stands where something is needed that he has not brought: what it is, and where the nearest of it lies.</summary>
/// <param name="here">Where it is needed.</param>
/// <param name="goods">One kind of them.</param>
internal sealed class Lack(Component here, ItemFilter goods)
{
    private Supply[]? _supplies;

    /// <summary>It is asked again and again while he stands there, so it takes no memory.</summary>
    public string Words => Nearest?.Words ?? (field ??= $"I need {Called} for this.");

    /// <summary>What he calls the place where he finds some.</summary>
    public string Source => Nearest?.Name ?? throw new InvalidOperationException($"Nobody knows where {Called} come from.");

    /// <summary>Where somebody has been hired to bring it.</summary>
    public string Coming => field ??= $"My helper is bringing {Called}.";

    /// <summary>To who has brought something else where nothing is lacking.</summary>
    public string Belonging => field ??= $"Not that! This is for {Called}.";

    private Supply? Nearest
    {
        get
        {
            foreach (var one in _supplies ??= FindSupplies())
                if (one.IsWorking) return one;
            return null;
        }
    }

    private string Called => WareRow.Find(goods.Filters[0].UniqueID)!.Called;

    private Supply[] FindSupplies() => [.. here.World.All<Supply>().Where(one => ItemFilter.HaveCommon(one.Goods, goods))
        .OrderBy(one => Vector3.Distance(one.Object.Position, here.Object.Position))];

    /// <summary>Where goods are fetched, and what he calls it.</summary>
    public sealed class Supply(ItemData ware, string name) : Component
    {
        public ItemFilter Goods { get; } = new(ware);

        public string Name => name;

        public string Words { get; } = $"I need {WareRow.Find(ware.UniqueID)!.Called} from {name}!";
    }
}
