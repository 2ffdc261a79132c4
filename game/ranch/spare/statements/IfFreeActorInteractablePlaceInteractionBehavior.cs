namespace GameCore.Gameplay.Interactable;

/// <summary>Branches on whether places have room for another actor.</summary>
internal sealed class IfFreeActorInteractablePlaceInteractionBehavior : ConditionBaseInteractionBehavior
{
    public IReadOnlyList<ActorInteractablePlace> InteractablePlaces { get; init; } = [];

    public override bool AssertCondition() =>
        ConditionOperator.Combine(InteractablePlaces, static place => place.IsActiveAndEnabled && place.TryGetFreeSlot(out _));
}
