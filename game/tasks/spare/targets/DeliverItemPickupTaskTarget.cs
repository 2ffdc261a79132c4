/*
 * Watches the scene's item spawners and sets progress to 1 when one of them has an item unreserved
 * that the destination wants just then. Hints use the same test, so they lead only to spawners
 * with wanted goods.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Done when somebody takes what one place asks for at that moment from where it is made.</summary>
internal sealed class DeliverItemPickupTaskTarget : SceneTaskTarget<DeliverItemPickupObjective, ItemSpawner>
{
    private IItemHolder? _destinationHolder;

    public override bool IsPossible => _destinationHolder != null && base.IsPossible;

    public override void Initialize(TaskObjective objective)
    {
        // The base sets Objective, which the search for the destination reads.
        base.Initialize(objective);
        _destinationHolder = World.All<ItemTransferMediator>().Find(place => place.ID == Objective.DestinationHolderID)?.ItemHolder;
    }

    /// <summary>The place's wishes change.</summary>
    protected override bool IsMeant(ItemSpawner source) => true;

    /// <summary>
    /// Null makes the search for a focus pass on to the next spawner.
    /// </summary>
    protected override SceneObject? GetPlace(ItemSpawner source) => IsWanted(source.ItemHolder) ? source.Object : null;

    protected override void Watch(ItemSpawner source) => source.ItemHolder.OnUnreserved += Take;

    protected override void LetGo(ItemSpawner source) => source.ItemHolder.OnUnreserved -= Take;

    /// <summary>
    /// The destination's filter links two comparisons: it must fit the mission's items, and the
    /// goods must fit it. Without a destination nothing is wanted.
    /// </summary>
    private bool IsWanted(IItemHolder goods) => _destinationHolder is { ItemFilter: var wish }
        && ItemFilter.Compare(wish, Objective.AllowedItems, ignoreAny: true) && ItemFilter.Compare(goods.ItemFilter, wish, ignoreAny: true);

    private void Take(IItemHolder goods, ItemHolderEventArgs args)
    {
        if (IsWanted(goods)) SetProgress(1);
    }
}
