namespace KestrumTemplates.RvPlacements;

/// <summary>Decides where a pickup may appear: on the free spot nearest to the rider, and never too many at once.</summary>
public sealed class RvPlacementsController : Component
{
    private IPlayer _player = null!;

    public required IReadOnlyList<RvPlacementSpawnerBase> RvPlacementSpawners { get; init; }

    /// <summary>Those that are switched off are passed over.</summary>
    public required RvPlacementHolder[] PlacementHolders { get; init; }

    public int MaxPlacementsCount { get; init; } = 3;

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    protected override void OnEnabled()
    {
        foreach (var spawner in RvPlacementSpawners) spawner.OnSpawnAttempt += Answer;
    }

    protected override void OnStarted()
    {
        foreach (var spawner in RvPlacementSpawners) spawner.Init();
    }

    protected override void OnDisabled()
    {
        foreach (var spawner in RvPlacementSpawners) spawner.OnSpawnAttempt -= Answer;
    }

    /// <summary>The spawner takes the holder within this call, so no other can get the same one.</summary>
    private void Answer(Action<RvPlacementHolder> spawn)
    {
        RvPlacementHolder? nearest = null;
        var taken = 0;
        var least = float.MaxValue;
        foreach (var holder in PlacementHolders)
        {
            var distance = Vector3.DistanceSquared(holder.Object.Position, _player.CameraTarget.Position);
            if (!holder.IsEmpty) taken++;
            else if (holder.Object.IsActive && distance < least) (nearest, least) = (holder, distance);
        }
        if (nearest != null && taken < MaxPlacementsCount) spawn(nearest);
    }
}
