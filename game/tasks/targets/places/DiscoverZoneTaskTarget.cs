namespace GameCore.Gameplay.Tasks;

/// <summary>Done as soon as somebody stands in enough of its zones at once.</summary>
public sealed class DiscoverZoneTaskTarget : TaskTarget<DiscoverZoneObjective>
{
    private List<DiscoveryZone> _discoveryZones = [];

    public override int MaxProgress => Objective.Amount;

    public override int Progress
    {
        get
        {
            var found = 0;
            foreach (var zone in _discoveryZones)
                if (zone.InteractableArea.IsEntityInside) found++;
            return found;
        }
    }

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        _discoveryZones = FindInScene<DiscoveryZone>(zone => zone.UniqueID == Objective.DiscoveryZoneID);
    }

    protected override void Start()
    {
        foreach (var zone in _discoveryZones) zone.InteractableArea.OnAreaEnter += Report;
    }

    protected override void Stop()
    {
        foreach (var zone in _discoveryZones) zone.InteractableArea.OnAreaEnter -= Report;
    }

    protected override SceneObject? GetFocusTransform() => FirstActive(_discoveryZones)?.Get<DiscoveryZone>().InteractableArea.Object;

    private void Report(IInteractionEntity entity) => InvokeOnProgressChanged(this, Progress);
}
