using Content.Guests;

namespace Content.Places;

/// <summary>A guest takes one of the goods from the shelf, pays for it and goes on. The rider or a helper fills the shelf.</summary>
public static class Stand
{
    private const int QueueLength = 3;
    private const float ChoosingTime = 1, CounterSize = 0.8f;

    private static readonly Vector3 Front = new(0, 0, 1.6f), Goods = new(0, 0.95f, 0.2f), Delivery = new(2.5f, 0, 0.3f), Money = new(-1.7f, 0, -0.6f);

    public static ChainActorInteractablePlace Build(SceneObject place, string id, Goods goods, CurrencyData money, params IReadOnlyList<IncomeUpgrade> income)
    {
        var shelf = Shelf.Add(place, Goods, goods);
        Transfer(place, $"{id}_input", shelf, TransferType.Input, Area.Add(place, Delivery, InteractionEntityType.Player | InteractionEntityType.Assistant, GroundSign.Drop));
        var counter = Area.Add(place, Front, InteractionEntityType.Customer, size: CounterSize);
        Transfer(place, $"{id}_counter", shelf, TransferType.Output, counter);
        var steps = place.AddChild("Steps");
        return place.Add(new ChainActorInteractablePlace
        {
            ActorHolder = GuestQueue.Add(place, Front, QueueLength),
            InteractionChain = new(
                steps.Add(new ShowInteractableAreaInteractionBehavior { InteractableArea = counter, IsImmediately = true }), // only whose turn it is may take something
                steps.Add(new WaitItemInActorHolderInteractionBehavior()),
                steps.Add(new HideInteractableAreaInteractionBehavior { InteractableArea = counter, IsHideByDefault = true, IsImmediately = true }),
                steps.Add(new DelayInteractionBehavior { Delay = ChoosingTime }),
                steps.Add(new AddIncomeInteractionBehavior { Currency = money, Income = income, OfflineIncomeId = id, IncomeHolder = Pile.Add(place, $"{id}_pile", Money) })),
        });
    }

    /// <summary>Hands over between a shelf and whoever stands in the area.</summary>
    public static void Transfer(SceneObject place, string id, IItemHolder shelf, TransferType type, InteractableArea area)
    {
        var spot = place.AddChild("Transfer");
        spot.Add(new ItemTransferMediator { ID = id, Type = type, InteractableArea = area, ItemHolder = shelf, Transmitter = spot.Add(new ItemTransmitter()) });
    }
}
