/*
 * Fetches the item holder of the entity being served when the step starts, and ends once that
 * holder is not empty or if there is none.
 */
using ItemHolderEventHandler = GameModules.InteractableSystem.Stacking.ItemHolderEventHandler;

namespace GameCore.Gameplay.Interactable;

/// <summary>Waits until whom the place serves holds something.</summary>
public sealed class WaitItemInActorHolderInteractionBehavior : WaitingInteractionBehavior
{
    private ItemHolderEventHandler? _receive;
    private IItemHolder? _holder;

    public override void StartInteraction()
    {
        _holder = (InteractablePlace.InteractingEntity as IItemHolderOwner)?.ItemHolder;
        base.StartInteraction();
    }

    /// <summary>
    /// Null counts as met, so Listen and StopListening run only with a holder.
    /// </summary>
    protected override bool IsMet() => _holder is not { IsEmpty: true };

    protected override void Listen() => _holder!.OnReserved += _receive ??= Receive;

    protected override void StopListening() => _holder!.OnReserved -= _receive;

    private void Receive(IItemHolder holder, ItemHolderEventArgs args) => Check();
}
