namespace GameCore.Gameplay.AI;

public sealed record CarrierAssistantContext(
    SceneObject DefaultLocation,
    IReadOnlyList<CarrierAssistantDestination> Holders,
    IReadOnlyList<CarrierAssistantDestination> Spawners,
    IReadOnlyList<CarrierAssistantDestination> Trashes)
    : IActorContext
{
    /// <summary>Where to get rid of things right now. Without such a place a carrier keeps them until somebody needs them.</summary>
    public CarrierAssistantDestination? FindTrash() =>
        Trashes.OrderBy(static trash => trash.Priority).FirstOrDefault(static trash => trash.InteractableArea.IsInteractionEnabled);
}
