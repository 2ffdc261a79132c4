namespace GameCore.Gameplay.AI;

/// <summary>Lets actors of one kind come by themselves, now and then, up to a number that are here at once.</summary>
public sealed class AutoActorSpawn : Component
{
    private readonly List<IActor> _spawnedActors = [];
    private Routine _autoSpawnRoutine;
    private Action<IActor>? _forget;
    private bool _wasStarted;

    public int MaxSpawnCount { get; init; } = 1;

    /// <summary>The shortest and the longest wait before each try, in seconds.</summary>
    public Vector2 SpawnDelay { get; init; } = new(5, 12);

    /// <summary>The shortest and the longest wait before the first one in a scene that the player has just entered.</summary>
    public Vector2? FirstDelay { get; init; }

    public required ActorFactory ActorFactory { get; init; }

    public event Action<IActor>? OnSpawned;

    /// <summary>Those that have not left yet, in the order in which they came.</summary>
    public IReadOnlyList<IActor> SpawnedActors => _spawnedActors;

    /// <summary>Comes once for each scene, when everything that guests may use stands.</summary>
    public void Initialize()
    {
        if (Object.Active) Start(FirstDelay ?? SpawnDelay, SpawnDelay);
    }

    public void StartAutoSpawn(Vector2 interval) => Start(interval, interval);

    public void StopAutoSpawn() => _autoSpawnRoutine.Stop();

    protected override void OnEnabled()
    {
        if (_wasStarted) StartAutoSpawn(SpawnDelay);
    }

    protected override void OnDisabled() => StopAutoSpawn();

    private void Start(Vector2 first, Vector2 interval)
    {
        _wasStarted = true;
        if (IsWorking) World.Routines.Replace(ref _autoSpawnRoutine, Spawn(first, interval), Object);
    }

    private IEnumerator<Wait> Spawn(Vector2 first, Vector2 interval)
    {
        for (var next = first; ; next = interval)
        {
            yield return Wait.Seconds(next.GetRandom(World.Chance));
            if (_spawnedActors.Count >= MaxSpawnCount || !ActorFactory.IsCanCreate()) continue;
            var actor = ActorFactory.Create();
            _spawnedActors.Add(actor);
            actor.OnDespawned += _forget ??= Forget;
            OnSpawned?.Invoke(actor);
        }
    }

    private void Forget(IActor actor)
    {
        actor.OnDespawned -= _forget;
        _spawnedActors.Remove(actor);
    }
}
