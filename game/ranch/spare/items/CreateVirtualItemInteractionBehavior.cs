namespace GameCore.Gameplay.Interactable;

/// <summary>Chooses the first item of a holder to be worked on, and waits for one if need be.</summary>
internal sealed class CreateVirtualItemInteractionBehavior : WaitingInteractionBehavior
{
    public required IItemHolder ItemHolder { get; init; }
    public required VirtualItemReference VirtualItemReference { get; init; }

    protected override bool IsMet()
    {
        if (ItemHolder.GetFirstOrDefaultReservedSlot()?.Item is not { } item) return false;
        VirtualItemReference.Link(new(item));
        return true;
    }

    protected override void Listen() => ItemHolder.OnReserved += Receive;

    protected override void StopListening() => ItemHolder.OnReserved -= Receive;

    private void Receive(IItemHolder holder, ItemHolderEventArgs args) => Check();
}
