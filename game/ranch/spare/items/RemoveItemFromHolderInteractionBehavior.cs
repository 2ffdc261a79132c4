/*
 * Looks for one item in the holder that the filter admits, consumes it and may then narrow what
 * the holder takes. If none is found, the holder and its filter stay as they are, and the step
 * completes all the same.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Uses up one item, if the right one is there.</summary>
internal sealed class RemoveItemFromHolderInteractionBehavior : InteractionBehaviorBase
{
    private IPoolService _poolService = null!;

    public bool WithAnimation { get; init; }

    /// <summary>Afterwards the holder takes only the placeholder, or nothing.</summary>
    public bool ClearFiltersOnRemove { get; init; }

    public required IItemHolder ItemHolder { get; init; }
    public ItemFilter ItemFilter { get; init; } = ItemFilter.Everything;
    public ItemData? PlaceholderItem { get; init; }

    public override void StartInteraction()
    {
        if (Find() is { } item)
        {
            _poolService.Consume(item, ItemHolder, WithAnimation);
            if (ClearFiltersOnRemove) ItemHolder.SetItemFilter(false, PlaceholderItem == null ? [] : [PlaceholderItem]);
        }
        CompleteInteraction();
    }

    /// <summary>
    /// The order of the filters decides, not that of the slots: with filters A and B, an A in the
    /// second slot goes before a B in the first.
    /// </summary>
    private IItem? Find()
    {
        if (ItemFilter.Any) return ItemHolder.GetFirstOrDefaultReservedSlot()?.Item;
        foreach (var kind in ItemFilter.Filters)
            if (ItemHolder.TryGetFirstReservedSlotByID(kind.UniqueID, out var slot)) return slot.Item;
        return null;
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
