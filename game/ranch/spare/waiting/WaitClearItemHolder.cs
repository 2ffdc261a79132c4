/*
 * Holds the chain until an item holder is empty. The event only prompts a new check; IsEmpty
 * decides, so a holder that is empty already passes too.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until the last item has been taken.</summary>
internal sealed class WaitClearItemHolder : WaitingInteractionBehavior
{
    public required IItemHolder ItemHolder { get; init; }

    protected override bool IsMet() => ItemHolder.IsEmpty;

    protected override void Listen() => ItemHolder.OnLastUnreserved += Clear;

    protected override void StopListening() => ItemHolder.OnLastUnreserved -= Clear;

    private void Clear(IItemHolder holder, ItemHolderEventArgs args) => Check();
}
