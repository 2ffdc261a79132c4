using Content.Guests;

namespace Content.Places;

/// <summary>Guests pay here first, as soon as somebody stands behind it.</summary>
public static class Till
{
    private const int QueueLength = 5;
    private const float ServingTime = 1.2f;
    private const InteractionEntityType Servers = InteractionEntityType.Player | InteractionEntityType.Assistant;

    private static readonly Vector3 Front = new(0, 0, 1.5f), Behind = new(0, 0, -1.4f), Money = new(1.5f, 0, -2.4f);

    /// <param name="place">Guests come to its front, whoever serves stands at its back.</param>
    /// <param name="id">The name of the place, from which all others are made.</param>
    /// <param name="money">What is paid.</param>
    /// <param name="income">How much, by the level of the place.</param>
    public static ChainActorInteractablePlace Build(SceneObject place, string id, CurrencyData money, params IReadOnlyList<IncomeUpgrade> income)
    {
        var queue = GuestQueue.Add(place, Front, QueueLength);
        var steps = place.AddChild("Steps");
        return place.Add(new ChainActorInteractablePlace
        {
            ActorHolder = queue,
            InteractionChain = new(
                steps.Add(new WaitTimeInAreaInteractionBehavior { UniqueID = id, Time = ServingTime, InteractableArea = Area.Add(place, Behind, Servers, GroundSign.Stand, id) }),
                steps.Add(new AddIncomeInteractionBehavior { Currency = money, Income = income, OfflineIncomeId = id, IncomeHolder = Pile.Add(place, $"{id}_pile", Money) })),
        });
    }
}
