namespace GameCore.Gameplay.Tasks;

/// <summary>How the rider comes by one kind of goods.</summary>
internal sealed class Fetching
{
    private readonly IItemHolder _hands;
    private readonly ItemFilter _goods;
    private readonly List<ItemTransferMediator> _sources;
    private readonly List<TrashCan> _cans;

    public Fetching(World world, IItemHolder hands, ItemFilter goods)
    {
        (_hands, _goods) = (hands, goods);
        _sources = world.All<ItemTransferMediator>().FindAll(one => one.Supplies(goods));
        _cans = world.All<TrashCan>();
    }

    public bool IsCarried => _hands.GetItemCount(_goods) > 0;

    /// <summary>He stands at the source, and more is coming into his hands.</summary>
    public bool IsLoading => !_hands.IsFull && Source is { ItemHolder.IsEmpty: false } source
        && source.InteractableArea.Holds(InteractionEntityType.Player);

    public bool HasFullHands => _hands.IsFull;

    private ItemTransferMediator? Source
    {
        get
        {
            foreach (var source in _sources)
                if (source.IsAlive() && source.Object.IsActive) return source;
            return null;
        }
    }

    /// <summary>Where they are fetched; first the nearest trash can, if he has no room for them.</summary>
    public SceneObject? GetSource() => HasFullHands && !IsCarried ? NearestCan() : Source?.InteractableArea.Object;

    public SceneObject? NearestCan()
    {
        var nearest = new Nearest(((Component)_hands).Object.Position);
        foreach (var can in _cans)
            if (can.IsWorking) nearest.Consider(can.InteractableArea.Object);
        return nearest.Found;
    }
}
