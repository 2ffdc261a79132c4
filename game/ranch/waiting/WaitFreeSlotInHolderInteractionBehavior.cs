/*
 * Compares the free size of a holder with the number required, at the start and again each time
 * the holder reports something unreserved. The base class does the waiting and ends it through
 * Check.
 */
using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until there is room.</summary>
public sealed class WaitFreeSlotInHolderInteractionBehavior : WaitingInteractionBehavior
{
    private ItemHolderEventHandler? _free;

    public required IItemHolder ItemHolder { get; init; }
    public int RequiredFreeSlots { get; init; } = 1;
    public bool IsShowStatusBar { get; init; }
    public InteractionProgressBarWUI? StatusBar { get; init; }

    protected override InteractionProgressBarWUI? WaitingBar => IsShowStatusBar ? StatusBar : null;

    protected override bool IsMet() => ItemHolder.FreeSize >= RequiredFreeSlots;

    /// <summary>
    /// Only a release can make room, so nothing else is listened to.
    /// </summary>
    protected override void Listen() => ItemHolder.OnUnreserved += _free ??= Free;

    protected override void StopListening() => ItemHolder.OnUnreserved -= _free;

    private void Free(IItemHolder holder, ItemHolderEventArgs args) => Check();
}
