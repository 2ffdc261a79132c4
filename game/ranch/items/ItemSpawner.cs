namespace GameCore.Gameplay.Interactable;

/// <summary>Puts new items straight into a holder.</summary>
public sealed class ItemSpawner : Component, IItemSpawner, IItemHolderOwner
{
    private IPoolService _poolService = null!;

    /// <summary>What it makes copies of.</summary>
    public required Template ItemPrefab { get; init; }

    public required IItemHolder ItemHolder { get; init; }

    public bool IsCanSpawn => !ItemHolder.IsFull;

    public event Action<IItem>? OnSpawned;

    public void Initialize() { }

    public IItem? Spawn()
    {
        if (ItemHolder.GetFirstOrDefaultFreeSlot() is not { } slot) return null;
        var item = _poolService.Spawn<IItem>(ItemPrefab, slot.Transform.Position, slot.Transform.Rotation, slot.Transform);
        item.Initialize();
        ItemHolder.Add(item);
        if (item.TryGetItemBehavior<ISpawnableItemBehavior>(out var behavior)) behavior.Spawn();
        OnSpawned?.Invoke(item);
        return item;
    }

    public IItem? SpawnWithAnimation() => Spawn();

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
