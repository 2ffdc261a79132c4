/*
 * Keeps a list of the spawners that match what the destination wants now, and listens for an item
 * leaving each of them. Start builds the list, a changed filter rebuilds it, and Stop empties it.
 * The hint uses the same list, so it leads only to spawners that would count.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Done when somebody takes what one place asks for from where it is made. Follows the place's changing wishes.</summary>
public sealed class DeliverItemPickupTaskTarget : TaskTarget<DeliverItemPickupObjective>
{
    private readonly List<ItemSpawner> _matchingSpawners = [];
    private ItemHolder? _destinationHolder;

    public override int MaxProgress => 1;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        // Null if no place has the id or its holder is not an ItemHolder; Start then leaves at
        // once.
        _destinationHolder = FindInScene<ItemTransferMediator>(place => place.ID == Objective.DestinationHolderID).FirstOrDefault()?.ItemHolder as ItemHolder;
    }

    protected override void Start()
    {
        if (_destinationHolder == null) return;
        _destinationHolder.OnFilterChanged += RefreshMatchingSpawners;
        RefreshMatchingSpawners();
    }

    protected override void Stop()
    {
        if (_destinationHolder != null) _destinationHolder.OnFilterChanged -= RefreshMatchingSpawners;
        LetGo();
    }

    protected override SceneObject? GetFocusTransform() => FirstActive(_matchingSpawners);

    private void RefreshMatchingSpawners()
    {
        // Comes before the filter is judged, so a wish outside the allowed items leaves the list
        // empty. It also keeps a spawner that matches both wishes from holding Take twice.
        LetGo();
        var wanted = _destinationHolder!.ItemFilter;
        if (!ItemFilter.Compare(wanted, Objective.AllowedItems, ignoreAny: true)) return;
        _matchingSpawners.AddRange(FindInScene<ItemSpawner>(source => ItemFilter.Compare(source.ItemHolder.ItemFilter, wanted, ignoreAny: true)));
        foreach (var source in _matchingSpawners) source.ItemHolder.OnUnreserved += Take;
    }

    private void LetGo()
    {
        foreach (var source in _matchingSpawners) source.ItemHolder.OnUnreserved -= Take;
        _matchingSpawners.Clear();
    }

    private void Take(IItemHolder holder, ItemHolderEventArgs args) => SetProgress(1);
}
