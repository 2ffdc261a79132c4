/*
 * Progress is counted afresh from the zones on every read and never stored, so it falls again when
 * a zone empties. Entering a zone only reports the new count.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Done as soon as somebody stands in enough of its zones at once.</summary>
internal sealed class DiscoverZoneTaskTarget : SceneTaskTarget<DiscoverZoneObjective, DiscoveryZone>
{
    /// <summary>
    /// Two matching zones with one of them occupied give 1, however many stand in it.
    /// </summary>
    public override int Progress
    {
        get
        {
            var found = 0;
            foreach (var zone in Things)
                if (zone.InteractableArea.IsEntityInside) found++;
            return found;
        }
    }

    protected override bool IsMeant(DiscoveryZone zone) => zone.UniqueID == Objective.DiscoveryZoneID;

    protected override SceneObject GetPlace(DiscoveryZone zone) => zone.InteractableArea.Object;

    protected override void Watch(DiscoveryZone zone) => zone.InteractableArea.OnAreaEnter += Report;

    protected override void LetGo(DiscoveryZone zone) => zone.InteractableArea.OnAreaEnter -= Report;

    private void Report(IInteractionEntity entity) => InvokeOnProgressChanged(this, Progress);
}
