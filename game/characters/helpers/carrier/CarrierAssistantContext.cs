namespace GameCore.Gameplay.AI;

public sealed record CarrierAssistantContext(
    SceneObject DefaultLocation,
    IReadOnlyList<CarrierAssistantDestination> Holders,
    IReadOnlyList<CarrierAssistantDestination> Spawners)
    : IActorContext
{
    /// <summary>Where what a shelf needs can be fetched right now.</summary>
    public CarrierAssistantDestination? FindSpawner(CarrierAssistantDestination shelf) => Spawners.FirstByPriority(shelf, static (spawner, shelf) =>
        spawner.Holder is ItemHolder { IsWorking: true, IsEmpty: false } && ItemFilter.HaveCommon(spawner.Holder.ItemFilter, shelf.Holder.ItemFilter));
}
