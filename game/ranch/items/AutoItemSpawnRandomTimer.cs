namespace GameCore.Gameplay.Interactable;

/// <summary>Keeps a holder filled at uneven times, with some items there from the start.</summary>
public sealed class AutoItemSpawnRandomTimer : AutoItemSpawnBase
{
    /// <summary>The shortest and the longest wait, in seconds.</summary>
    public Vector2 SpawnDelayRange { get; init; } = new(0.5f, 1.5f);

    public int InitialSpawnCount { get; init; }

    protected override void OnStarted()
    {
        for (var left = Math.Min(InitialSpawnCount, ItemSpawner.ItemHolder.FreeSize); left > 0; left--) SpawnOne();
    }

    protected override float NextDelay() => SpawnDelayRange.GetRandom(World.Chance);
}
