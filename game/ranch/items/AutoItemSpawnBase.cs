/*
 * Keeps one endless routine going while the component is enabled: wait, put an item in through
 * ItemSpawner, wait again. Subclasses settle the length of the wait and may call SpawnOne outside
 * the routine.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Keeps a holder filled, one item after a wait.</summary>
public abstract class AutoItemSpawnBase : Component
{
    private const float FullCheck = 0.25f;

    private Routine _autoSpawnRoutine;
    /// <summary>
    /// An enumerable rather than an enumerator, so each start runs afresh from the first wait.
    /// </summary>
    private IEnumerable<Wait>? _spawn;

    public ItemSpawner ItemSpawner { get => field ??= Object.Get<ItemSpawner>(); init; }

    public event Action<IItem>? OnSpawned;

    /// <summary>
    /// Replaces a routine that still runs, so two calls do not fill at double speed.
    /// </summary>
    public void StartAutoSpawn() => World.Routines.Replace(ref _autoSpawnRoutine, _spawn ??= Spawn(), Object);

    public void StopAutoSpawn() => _autoSpawnRoutine.Stop();

    protected override void OnEnabled() => StartAutoSpawn();

    protected override void OnDisabled() => StopAutoSpawn();

    /// <summary>Seconds until the next item.</summary>
    protected abstract float NextDelay();

    protected void SpawnOne()
    {
        if (ItemSpawner.Spawn() is { } item) OnSpawned?.Invoke(item);
    }

    private IEnumerable<Wait> Spawn()
    {
        while (true)
        {
            yield return Wait.Seconds(NextDelay());
            if (ItemSpawner.IsCanSpawn)
            {
                SpawnOne();
                continue;
            }
            while (!ItemSpawner.IsCanSpawn) yield return Wait.Seconds(FullCheck);
        }
    }
}
