/*
 * CreateStats spawns the rows in the order of their StatType, with values that the stat service
 * works out for the level. UpdateStats rewrites the rows whose value differs. Both share _stats,
 * which DestroyStats empties, so updates have no effect until rows are created again.
 */
namespace GameCore.UI;

/// <summary>The stats of one horse at its level, a line for each.</summary>
public sealed class StablesStatsUI : Component
{
    private const float Punch = 0.25f, PunchSeconds = 0.35f;

    private readonly Dictionary<StatType, StableStatUI> _stats = [];
    private IPoolService _poolService = null!;
    private IStatService _statService = null!;

    public required SceneObject Container { get; init; }
    public required Template StatUITemplate { get; init; }

    public void CreateStats(int level, SerializableDictionary<StatType, HorseStat> stats)
    {
        DestroyStats();
        foreach (var (type, stat) in stats.OrderBy(stat => stat.Key))
        {
            var row = _stats[type] = _poolService.Spawn<StableStatUI>(StatUITemplate, Container);
            row.Type = type;
            row.SetVisual(_statService.GetVisual(type));
            row.SetValue(_statService.GetStatValue(type, stat.Value, level), stat.ValueType);
        }
    }

    /// <summary>A number that has changed gives a little jump.</summary>
    public void UpdateStats(int level, HorseStatSaveData horse)
    {
        foreach (var (type, stat) in horse.Stats)
        {
            var value = _statService.GetStatValue(type, stat.Value, level);
            // A stat without a row is skipped. The comparison is on unrounded values: 10.1 to 10.3
            // is a change, though both print as 10 under F0.
            if (!_stats.TryGetValue(type, out var row) || row.Value == value) continue;
            row.SetValue(value, stat.ValueType);
            // A jump cut off midway would leave its scale behind as the start of the next, so the
            // size is reset first.
            row.StatText.Object.StopTweens();
            row.StatText.Object.LocalScale = Vector3.One;
            row.StatText.Object.PunchScale(new(Punch), PunchSeconds);
        }
    }

    public void DestroyStats()
    {
        foreach (var row in _stats.Values)
            if (row.IsAlive()) _poolService.Despawn(row);
        _stats.Clear();
    }

    [Inject]
    private void Construct(IPoolService poolService, IStatService statService)
    {
        _poolService = poolService;
        _statService = statService;
    }
}
