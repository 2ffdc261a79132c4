namespace GameCore.Gameplay.AI;

public sealed record ToolAssistantContext(SceneObject DefaultLocation, IReadOnlyList<BrokenPlace> Places, IReadOnlyList<ToolSpawner> Spawners)
    : IActorContext
{
    /// <summary>Where its tool can be fetched right now.</summary>
    public ToolSpawner? FindSpawner(BrokenPlace place) =>
        Spawners.FirstByPriority(place, static (spawner, place) =>
            spawner.InteractableArea.IsWorking && ItemFilter.HaveCommon(spawner.Holder.ItemFilter, place.Place.Filter));
}
