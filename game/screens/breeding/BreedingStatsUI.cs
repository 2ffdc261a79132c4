namespace GameCore.UI;

/// <summary>From where to where the stats of a newborn may lie. A foal takes them from its rarity, and so the chances tell.</summary>
public sealed class BreedingStatsUI : Component
{
    private const int NewbornLevel = 1;

    private readonly List<BreedingStatUI> _stats = [];
    private IPoolService _poolService = null!;
    private IStatService _statService = null!;
    private IRarityService _rarityService = null!;

    public required SceneObject Container { get; init; }
    public required Template StatUITemplate { get; init; }

    /// <summary>Stands there while nobody is chosen.</summary>
    public required SceneObject Placeholder { get; init; }

    public void UpdateStats(IReadOnlyList<HorseSaveData> parents)
    {
        foreach (var row in _stats) _poolService.Despawn(row);
        _stats.Clear();
        Placeholder.Active = parents.Count == 0;
        if (parents.Count == 0) return;
        var chances = _rarityService.CalculateRarityPercents(parents[0].Rarity.Rarity, parents[^1].Rarity.Rarity);
        Rarity[] possible = [.. chances.Where(static one => one.Value > 0).Select(static one => one.Key)];
        foreach (var type in parents[0].Stat.Stats.Keys.Order())
        {
            if (_statService.GetRange(type, possible) is not { } range) continue;
            var row = _poolService.Spawn<BreedingStatUI>(StatUITemplate, Container);
            row.SetVisual(_statService.GetVisual(type));
            row.SetValue(AtBirth(type, range.Lowest), AtBirth(type, range.Highest), range.ValueType);
            _stats.Add(row);
        }
    }

    private float AtBirth(StatType type, float value) => _statService.GetStatValue(type, value, NewbornLevel);

    [Inject]
    private void Construct(IPoolService poolService, IStatService statService, IRarityService rarityService)
    {
        _rarityService = rarityService;
        _poolService = poolService;
        _statService = statService;
    }
}
