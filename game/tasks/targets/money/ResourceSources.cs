namespace GameCore.Gameplay.Tasks;

/// <summary>Where the player can pick something up: what lies in the scene of the currency, or else any pile of income.</summary>
internal sealed class ResourceSources
{
    private readonly List<ResourcePlacement> _placements;
    private readonly List<IncomeHolder> _piles;

    public ResourceSources(World world, CurrencyType currency)
    {
        _piles = world.All<IncomeHolder>();
        _placements = world.All<ResourcePlacement>();
        _placements.RemoveAll(one => one.Resource.CurrencyType != currency);
    }

    public bool Exist => _placements.Count + _piles.Count > 0;

    /// <summary>The first one that has something now.</summary>
    public SceneObject? First
    {
        get
        {
            foreach (var one in _placements)
                if (one.IsAlive() && one.Object.IsActive) return one.Object;
            foreach (var one in _piles)
                if (one.IsAlive() && one.Object.IsActive && !one.IsEmpty) return one.Object;
            return null;
        }
    }
}
