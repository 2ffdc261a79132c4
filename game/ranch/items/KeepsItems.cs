namespace GameCore.Gameplay.Interactable;

/// <summary>For a shelf on which one kind of things lies.</summary>
public sealed class KeepsItems : KeepsStock
{
    private IPoolService _pools = null!;

    public required Template ItemPrefab { get; init; }

    public required ItemHolder ItemHolder { get; init; }

    protected override int Count => ItemHolder.GetItemsCount();

    protected override void Restore(int count)
    {
        for (; count > 0; count--) _pools.SpawnInto(ItemHolder, ItemPrefab);
    }

    protected override void Watch()
    {
        ItemHolder.OnHeld += Note; // what is on its way belongs to the shelf already
        ItemHolder.OnReserved += Note;
        ItemHolder.OnUnreserved += Note;
    }

    [Inject]
    private void Construct(IPoolService pools) => _pools = pools;

    private void Note(IItemHolder sender, ItemHolderEventArgs change) => Note();
}
