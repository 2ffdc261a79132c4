/*
 * Ties the area's enter event to StartOffer of the base class, listening only between OnEnabled
 * and OnDisabled. A subclass can turn entities away through CanStartOffer, which by default lets
 * everyone pass.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>Opens its offer to whoever walks into an area.</summary>
public class InteractableOfferBase : OfferTrigger
{
    public required InteractableArea InteractableArea { get; init; }

    protected virtual bool CanStartOffer(IInteractionEntity entity) => true;

    protected override void OnEnabled() => InteractableArea.OnAreaEnter += Enter;

    protected override void OnDisabled() => InteractableArea.OnAreaEnter -= Enter;

    private void Enter(IInteractionEntity entity)
    {
        if (CanStartOffer(entity)) StartOffer();
    }
}
