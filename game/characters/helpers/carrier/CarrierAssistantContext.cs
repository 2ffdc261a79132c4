namespace GameCore.Gameplay.AI;

public sealed record CarrierAssistantContext(
    SceneObject DefaultLocation,
    IReadOnlyList<CarrierAssistantDestination> Holders,
    IReadOnlyList<CarrierAssistantDestination> Spawners,
    IReadOnlyList<CarrierAssistantDestination> Trashes)
    : IActorContext
{
    /// <summary>Where to get rid of things right now. Without such a place a carrier keeps them until somebody needs them.</summary>
    public CarrierAssistantDestination? FindTrash() => Trashes.FirstByPriority(this, static (trash, _) => trash.InteractableArea.IsInteractionEnabled);

    /// <summary>Where what a shelf needs can be fetched right now.</summary>
    public CarrierAssistantDestination? FindSpawner(CarrierAssistantDestination shelf) => Spawners.FirstByPriority(shelf, static (spawner, shelf) =>
        spawner.Holder is ItemHolder { IsWorking: true, IsEmpty: false } && ItemFilter.HaveCommon(spawner.Holder.ItemFilter, shelf.Holder.ItemFilter));
}
