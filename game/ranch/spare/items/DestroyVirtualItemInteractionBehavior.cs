/*
 * Consumes the linked item out of ItemHolder and then clears the link, so that later steps no
 * longer find it. With no item linked, nothing is consumed and the step still completes.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>The work is done and the item used up.</summary>
internal sealed class DestroyVirtualItemInteractionBehavior : InteractionBehaviorBase
{
    private IPoolService _poolService = null!;

    public required IItemHolder ItemHolder { get; init; }
    public required VirtualItemReference VirtualItemReference { get; init; }

    public override void StartInteraction()
    {
        if (VirtualItemReference.VrItem is { } work) _poolService.Consume(work.Item, ItemHolder);
        VirtualItemReference.Unlink();
        CompleteInteraction();
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
