namespace KestrumTemplates.RvPlacements;

/// <summary>
/// Tries at even intervals, from a level of the player on, but not in great moments. Its first wait begins anew in each scene. What
/// would be of no use just then comes as soon as it is.
/// </summary>
public class RvTimerPlacementSpawner : RvPlacementSpawnerBase
{
    private const float UntilUse = 2;

    private IPlayerLevelService _levelsService = null!;
    private QuietMoment? _quiet;

    /// <summary>Seconds of game time, like the next.</summary>
    public required float StartAfterTime { get; init; }

    public required float SpawnCooldown { get; init; }
    public int LevelStartSpawn { get; init; } = 2;

    [Inject]
    private void Construct(IPlayerLevelService levelsService, QuietMoment? quiet = null)
    {
        _levelsService = levelsService;
        _quiet = quiet;
    }

    public override void Init()
    {
        _levelsService.OnLevelUp += CheckLevel;
        CheckLevel(_levelsService.GetLevel());
    }

    protected override void OnDestroyed() => _levelsService.OnLevelUp -= CheckLevel;

    private void CheckLevel(int level)
    {
        if (level < LevelStartSpawn) return;
        _levelsService.OnLevelUp -= CheckLevel;
        Run(SpawnRoutine());
    }

    private IEnumerator<Wait> SpawnRoutine()
    {
        yield return Wait.Seconds(StartAfterTime);
        while (true)
        {
            while (_quiet is { IsGreat: true }) yield return Wait.Frame;
            AttemptSpawn();
            yield return Wait.Seconds(WasOfNoUse ? UntilUse : SpawnCooldown);
        }
    }
}
