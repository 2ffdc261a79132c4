/*
 * Rebuilds the rows of birth stats each time the choice of parents changes. The rows come from a
 * pool and are tracked in a list, so that the next update can give them back before it spawns
 * others. With no parent chosen, only the placeholder and a general heading remain.
 */
namespace GameCore.UI;

/// <summary>What the weaker parent was born with, beside the best that any horse is: so much better may their foal become.</summary>
public sealed class BreedingStatsUI : Component
{
    private const int NewbornLevel = 1;

    private readonly List<BreedingStatUI> _stats = [];
    private IPoolService _poolService = null!;
    private IStatService _statService = null!;

    public required SceneObject Container { get; init; }
    public required Template StatUITemplate { get; init; }

    /// <summary>Says whose numbers they are.</summary>
    public required Text ParentText { get; init; }

    /// <summary>Stands there while nobody is chosen.</summary>
    public required SceneObject Placeholder { get; init; }

    public void UpdateStats(IReadOnlyList<HorseSaveData> parents)
    {
        foreach (var row in _stats) _poolService.Despawn(row);
        _stats.Clear();
        Placeholder.Active = parents.Count == 0;
        // Yields null for an empty list; of two parents with equal rarity, the one chosen first is
        // taken.
        var weaker = parents.MinBy(static parent => parent.Rarity.Rarity);
        ParentText.Value = $"{weaker?.Personal.Name ?? "A parent"} at birth";
        if (weaker == null) return;
        foreach (var (type, stat) in weaker.Stat.Stats.OrderBy(static one => one.Key))
        {
            var row = _poolService.Spawn<BreedingStatUI>(StatUITemplate, Container);
            row.SetVisual(_statService.GetVisual(type));
            // Both numbers are brought to newborn level so that they can be compared. A stat
            // without a known best shows the parent's own value twice.
            row.SetValue(AtBirth(type, stat.Value), AtBirth(type, _statService.GetBest(type) ?? stat.Value), stat.ValueType);
            _stats.Add(row);
        }
    }

    private float AtBirth(StatType type, float value) => _statService.GetStatValue(type, value, NewbornLevel);

    [Inject]
    private void Construct(IPoolService poolService, IStatService statService)
    {
        _poolService = poolService;
        _statService = statService;
    }
}
