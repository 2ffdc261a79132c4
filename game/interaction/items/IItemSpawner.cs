namespace GameModules.InteractableSystem.Stacking;

/// <summary>Makes new items, one at a time.</summary>
public interface IItemSpawner
{
    bool IsCanSpawn { get; }

    event Action<IItem>? OnSpawned;

    void Initialize();

    /// <summary>Nothing when there is no room.</summary>
    IItem? Spawn();

    /// <summary>Puts one there so that everybody sees it. Nothing when there is no room.</summary>
    IItem? SpawnWithAnimation();
}
