namespace GameCore.UI;

/// <summary>The stats of the less rare parent against the best there are, both as a newborn would have them.</summary>
public sealed class BreedingStatsUI : Component
{
    private const int NewbornLevel = 1;

    private readonly List<BreedingStatUI> _stats = [];
    private IPoolService _poolService = null!;
    private IStatService _statService = null!;

    public required SceneObject Container { get; init; }
    public required Template StatUITemplate { get; init; }

    /// <summary>Stands there while nobody is chosen.</summary>
    public required SceneObject Placeholder { get; init; }

    public void UpdateStats(HorseSaveData? parent)
    {
        foreach (var row in _stats) _poolService.Despawn(row);
        _stats.Clear();
        Placeholder.Active = parent == null;
        if (parent == null) return;
        var ceiling = _statService.GetRandomStat(Rarity.Legendary)?.ToHorseStats(isCeil: true, World.Chance);
        foreach (var (type, stat) in parent.Stat.Stats.OrderBy(static stat => stat.Key))
        {
            var row = _poolService.Spawn<BreedingStatUI>(StatUITemplate, Container);
            var best = ceiling?.GetValueOrDefault(type) ?? stat;
            row.SetVisual(_statService.GetVisual(type));
            row.SetValue(_statService.GetStatValue(type, stat.Value, NewbornLevel), _statService.GetStatValue(type, best.Value, NewbornLevel), stat.ValueType);
            _stats.Add(row);
        }
    }

    [Inject]
    private void Construct(IPoolService poolService, IStatService statService)
    {
        _poolService = poolService;
        _statService = statService;
    }
}
