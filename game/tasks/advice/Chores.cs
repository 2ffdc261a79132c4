namespace GameCore.Gameplay.Tasks;

/// <summary>All that the rider can do at one place, in the order in which its guests need it.</summary>
internal sealed class Chores
{
    private readonly List<Chore> _all = [];

    public Chores(World world, ActorInteractablePlace place, IItemHolder? hands)
    {
        if (hands != null)
        {
            foreach (var repair in place.Object.All<ToolInteractionBehavior>()) _all.Add(new Mending(place, repair, new(world, hands, repair.Filter)));
            foreach (var shelf in place.Object.All<ItemTransferMediator>().Where(static one => one.Type == TransferType.Input))
                Bring(shelf.InteractableArea, (BaseHolder)shelf.ItemHolder);
            foreach (var trough in place.Object.All<LiquidTransferMediator>()) Bring(trough.InteractableArea, (BaseHolder)trough.TargetHolder);
        }
        var steps = place.Object.All<GetLiquidInteractionBehavior>();
        foreach (var pump in world.All<WaterPump>())
            foreach (var pipe in pump.Connections.Where(pipe => IsHere(pipe.LiquidHolder)))
                _all.Add(new Pumping(place, pump, (LiquidHolder)pipe.LiquidHolder, [.. steps.Where(step => step.LiquidHolder == pipe.LiquidHolder)]));
        if (HandWork.Of(place) is { } service) _all.Add(Serving = new(place, service));

        bool IsHere(ILiquidHolder trough) => ((Component)trough).Object.FindAbove<ActorInteractablePlace>() == place;

        void Bring(InteractableArea area, BaseHolder store)
        {
            var wish = place.Object.All<WaitItemInHolderInteractionBehavior>().Find(step => step.ItemHolder == store);
            _all.Add(new Errand(place, new(world, hands, store.ItemFilter), area, store, wish));
        }
    }

    public Serving? Serving { get; }

    /// <summary>The guest there waits for something that comes before the rider's hands, whoever brings it.</summary>
    public bool IsHeldUp => _all.Exists(static chore => chore.IsAwaited);

    /// <summary>The first one that a guest waits for.</summary>
    public Chore? Due
    {
        get
        {
            if (Serving?.GetNextStop() != null) return Serving; // this guest has had what it needs from the shelf, however empty that is now
            return Find(static chore => chore.IsAwaited) ?? Find(static _ => true);
        }
    }

    /// <summary>The one for which he has everything in his arms, and rather one that a guest waits for.</summary>
    public Chore? Loaded
    {
        get
        {
            Chore? first = null;
            foreach (var chore in _all)
            {
                if (!chore.IsLoaded || !chore.Place.IsActiveAndEnabled) continue;
                if (chore.IsAwaited) return chore;
                first ??= chore;
            }
            return first;
        }
    }

    private Chore? Find(Predicate<Chore> fits)
    {
        foreach (var chore in _all)
            if (chore.Place.IsActiveAndEnabled && fits(chore) && chore.GetNextStop() != null) return chore;
        return null;
    }

    /// <summary>Of the place that a step or an area belongs to, if guests come there.</summary>
    public static Chores? Around(Component part, IItemHolder? hands) =>
        part.Object.FindAbove<ActorInteractablePlace>() is { } place ? new(part.World, place, hands) : null;
}
