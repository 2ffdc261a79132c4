/*
 * Holds up a place until its holder has a reserved item of the wanted kind, then consumes that
 * item. While it listens, each OnReserved leads through Receive to another check.
 */
using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay.Interactable;

/// <summary>Uses up one item of a kind as soon as one has landed.</summary>
public sealed class RemoveItemWithHolder : WaitingInteractionBehavior
{
    private ItemHolderEventHandler? _receive;
    private IPoolService _poolService = null!;

    public required IItemHolder ItemHolder { get; init; }
    public required ItemData ItemData { get; init; }

    /// <summary>
    /// More than a question: by the time it answers true, the item is out of the holder, and
    /// another call would use up the next one.
    /// </summary>
    protected override bool IsMet()
    {
        if (!ItemHolder.TryGetFirstReservedSlotByID(ItemData.UniqueID, out var slot)) return false;
        _poolService.Consume(slot.Item!, ItemHolder);
        return true;
    }

    protected override void Listen() => ItemHolder.OnReserved += _receive ??= Receive;

    protected override void StopListening() => ItemHolder.OnReserved -= _receive;

    private void Receive(IItemHolder holder, ItemHolderEventArgs args) => Check();

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
