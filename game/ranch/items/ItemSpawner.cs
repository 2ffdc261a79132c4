/*
 * Makes copies of one template straight in a holder, and tells listeners of each that got there.
 */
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
        // Null means that nothing was put in; OnSpawned stays silent then, and callers have to
        // expect it.
        if (_poolService.SpawnInto(ItemHolder, ItemPrefab) is not { } item) return null;
        OnSpawned?.Invoke(item);
        return item;
    }

    /// <summary>
    /// Nothing is animated here: the item appears just as with Spawn.
    /// </summary>
    public IItem? SpawnWithAnimation() => Spawn();

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
