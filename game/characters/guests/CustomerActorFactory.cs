namespace GameCore.Gameplay.AI;

/// <summary>Lets guests on foot come in, as long as there is a queue for them and a place behind it.</summary>
public sealed class CustomerActorFactory : ActorFactory
{
    private readonly CustomerStyleSetter _customerStyleSetter = new();
    private IPoolService _poolService = null!;

    /// <summary>Where they appear, and what they hang below.</summary>
    public required SceneObject CustomersWorldHolder { get; init; }

    /// <summary>The first places to which guests may go.</summary>
    public required List<ActorInteractablePlace> Destinations { get; init; }

    public required Template ActorTemplate { get; init; }

    /// <summary>Shared by all entrances of a scene, so that guests look different whichever way they came.</summary>
    public CustomerStylesData CustomerStyles { get; init; } = new();

    /// <summary>Where they go when no place can take them. Without one, nobody comes for whom there is no room further on.</summary>
    public ActorInteractablePlace? Exit { get; init; }

    public override bool IsCanCreate()
    {
        foreach (var place in Destinations)
            if (place.IsActiveAndEnabled && place.TryGetFreeSlot(out _) && HasCapacityBehind(place)) return true;
        return false;
    }

    public override IActor Create()
    {
        var customer = _poolService.Spawn<CustomerActor>(ActorTemplate, CustomersWorldHolder.Position, Quaternion.Identity, CustomersWorldHolder);
        customer.Initialize(customer.Context.OnFoot(Destinations, Exit));
        customer.NavMeshNavigator.SetToNavMesh(CustomersWorldHolder.Position);
        _customerStyleSetter.Set(customer.VisualController, CustomerStyles, World.LookChance);
        return customer;
    }

    /// <summary>Whether a place further on has more room than guests who already wait for it elsewhere.</summary>
    private bool HasCapacityBehind(ActorInteractablePlace place)
    {
        if (Exit != null || place.NextDestinations.Count == 0) return true;
        foreach (var next in place.NextDestinations)
        {
            if (!next.IsActiveAndEnabled) continue;
            var waiting = 0;
            foreach (var other in Destinations)
                if (other != place && other.NextDestinations.Contains(next)) waiting += other.ActorHolder.Slots.Count - other.ActorHolder.GetFreeSlotsAmount();
            if (waiting < next.ActorHolder.GetFreeSlotsAmount()) return true;
        }
        return false;
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
