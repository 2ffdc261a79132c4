/*
 * Holds the tool assistant's resting place, the places he mends and the spawners of their tools.
 * It tells through IJob whether an area is his post, and finds a working spawner whose items suit
 * a place.
 */
namespace GameCore.Gameplay.AI;

public sealed record ToolAssistantContext(SceneObject DefaultLocation, IReadOnlyList<BrokenPlace> Places, IReadOnlyList<ToolSpawner> Spawners)
    : IJob
{
    bool IJob.Includes(InteractableArea post)
    {
        // The first place with this area decides: it is his unless its FirstTime is still running.
        for (var i = 0; i < Places.Count; i++)
            if (Places[i].InteractableArea == post) return Places[i].FirstTime is not { IsOver: false };
        return false;
    }

    /// <summary>Where its tool can be fetched right now.</summary>
    public ToolSpawner? FindSpawner(BrokenPlace place) =>
        Spawners.FirstByPriority(place, static (spawner, place) =>
            spawner.InteractableArea.IsWorking && ItemFilter.HaveCommon(spawner.Holder.ItemFilter, place.Place.Filter));
}
