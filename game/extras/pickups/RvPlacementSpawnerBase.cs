namespace KestrumTemplates.RvPlacements;

/// <summary>Brings one kind of pickup into the world, one at a time.</summary>
public abstract class RvPlacementSpawnerBase : Component
{
    private IPoolService _poolService = null!;
    private Action<RvPlacementHolder>? _spawn;
    private Action<RvPlacement>? _takeBack;

    /// <summary>An object with an <see cref="RvPlacement"/>.</summary>
    public required Template RvPlacementPrefab { get; init; }

    public RvPlacement? CurrentRvPlacement { get; private set; }

    /// <summary>The last try found a spot, but one at which the pickup would be of no use.</summary>
    protected bool WasOfNoUse { get; private set; }

    /// <summary>Asks for a spot. Whoever has one calls back with it at once.</summary>
    public event Action<Action<RvPlacementHolder>>? OnSpawnAttempt;

    public event Action<RvPlacement>? OnDespawned;

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    /// <summary>The scene has started.</summary>
    public abstract void Init();

    public void AttemptSpawn()
    {
        WasOfNoUse = false;
        if (CurrentRvPlacement == null) OnSpawnAttempt?.Invoke(_spawn ??= Spawn);
    }

    /// <summary>Whether the player could do something with the pickup there, right now.</summary>
    protected virtual bool IsOfUse(RvPlacementHolder holder) => true;

    private void Spawn(RvPlacementHolder holder)
    {
        WasOfNoUse = !IsOfUse(holder);
        if (WasOfNoUse) return;
        var spot = holder.Object;
        var placement = CurrentRvPlacement = _poolService.Spawn<RvPlacement>(RvPlacementPrefab, spot.Position, spot.Rotation, spot);
        placement.Initialize();
        placement.OnDespawn += _takeBack ??= TakeBack;
        holder.Init(placement);
    }

    private void TakeBack(RvPlacement placement)
    {
        placement.OnDespawn -= _takeBack;
        CurrentRvPlacement = null;
        _poolService.Despawn(placement);
        OnDespawned?.Invoke(placement);
    }
}
