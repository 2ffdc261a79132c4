namespace GameCore.UI;

/// <summary>The stats of one version of a new horse, as they will be at home, and how they differ from those it was born with.</summary>
public sealed class NewHorseStatsUI : Component
{
    private SerializableDictionary<StatType, HorseStat> _defaultStats = new();
    private IStatService _statService = null!;

    public required IReadOnlyList<NewHorseStatUI> Stats { get; init; }

    public void Bind(HorseSaveData horse) => _defaultStats = horse.Stat.Stats;

    public void Setup(HorseSaveData horse)
    {
        foreach (var row in Stats)
        {
            if (!horse.Stat.Stats.TryGetValue(row.StatType, out var stat)) row.Object.Active = false;
            else row.Setup(new(
                _statService.GetStatValue(row.StatType, stat.Value, horse.Rarity.Level),
                stat.Value - (_defaultStats.GetValueOrDefault(row.StatType) ?? stat).Value,
                stat.ValueType));
        }
    }

    [Inject]
    private void Construct(IStatService statService) => _statService = statService;
}
