using Content.Tables;

namespace Content.Places;

/// <summary>What the rider carries from one scene to the next. Only its names travel, since the goods themselves end with their scene.</summary>
internal sealed class Luggage
{
    private readonly List<WareRow> _wares = [];

    public void Add(WareRow ware) => _wares.Add(ware);

    public WareRow[] TakeAll()
    {
        WareRow[] all = [.. _wares];
        _wares.Clear();
        return all;
    }
}

internal sealed class LuggageInstaller : IInstaller
{
    public void Install(Container game) => game.Bind<Luggage>();
}
