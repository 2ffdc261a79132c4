namespace GameCore.Gameplay.Tasks;

/// <summary>How the rider comes by one kind of goods.</summary>
internal sealed class Fetching
{
    private readonly IItemHolder _hands;
    private readonly ItemFilter _goods;
    private readonly List<(ItemTransferMediator Shelf, IMaking? Making)> _sources = [];

    public Fetching(World world, IItemHolder hands, ItemFilter goods)
    {
        _hands = hands;
        _goods = goods;
        foreach (var shelf in world.All<ItemTransferMediator>())
            if (shelf.Supplies(goods)) _sources.Add((shelf, FindMaking(shelf)));
    }

    public ItemData Kind => _goods.Filters[0];

    public bool IsCarried => _hands.GetItemCount(_goods) > 0;

    /// <summary>He stands at the source, and more is coming into his hands.</summary>
    public bool IsLoading => !_hands.IsFull && Source is var (shelf, making) && shelf.InteractableArea.Holds(InteractionEntityType.Player)
        && (!shelf.ItemHolder.IsEmpty || making is { IsRunning: true });

    public bool HasFullHands => _hands.IsFull;

    /// <summary>Where he brings what they are made of, if he has that.</summary>
    public SceneObject? Machine => Source is (_, { IsLoaded: true } making) ? making.Delivery : null;

    /// <summary>The first one that is open.</summary>
    private (ItemTransferMediator Shelf, IMaking? Making)? Source
    {
        get
        {
            foreach (var source in _sources)
                if (source.Shelf.IsAlive() && source.Shelf.Object.IsActive) return source;
            return null;
        }
    }

    /// <summary>Where they are fetched, or before that where they are made if none are there. Full arms are emptied there by themselves.</summary>
    public SceneObject? GetSource()
    {
        if (Source is not var (shelf, making)) return null;
        if (IsCarried) return shelf.InteractableArea.Object;
        return making?.GetNextStop() ?? shelf.InteractableArea.Object;
    }

    /// <summary>Seconds that he carries them.</summary>
    public float WayTo(SceneObject goal) =>
        Source is var (shelf, _) ? Vector3.Distance(shelf.InteractableArea.Object.Position, goal.Position) / Chore.Pace : 0;

    private IMaking? FindMaking(ItemTransferMediator shelf)
    {
        if (shelf.Object.FindAbove<LiquidAdder>() is { } pump) return new BucketFilling(pump.InteractableArea, shelf.ItemHolder);
        if (shelf.Object.FindAbove<ResourceConvertor>() is not { } machine) return null;
        var delivery = machine.Object.All<ItemTransferMediator>().Find(one => one.ItemHolder == machine.InputHolder);
        return delivery == null ? null : new MachineFeeding(machine, new(shelf.World, _hands, machine.InputHolder.ItemFilter), delivery.InteractableArea);
    }
}
