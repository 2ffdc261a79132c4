/*
 * Completes at once if the player already holds enough; otherwise each resource update only
 * prompts a fresh look at the balance.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Waits until the player holds so much of a currency.</summary>
internal sealed class CraftItemTask : TaskBase
{
    private IGameResourcesService _gameResourcesService = null!;
    private IMessagingClient _messagingClient = null!;

    public required CurrencyData CurrencyData { get; init; }
    public required PlaceValueNumberInt Count { get; init; }

    private bool HasEnough => _gameResourcesService.GetCount(CurrencyData.CurrencyType) >= Count;

    public override void StartTask()
    {
        // Holding exactly Count is enough: with 10 asked and 10 held, nothing is subscribed.
        if (HasEnough) CompleteTask();
        else _messagingClient.Subscribe<ResourceUpdateMessage>(Look, SubscriptionType.Disposable);
    }

    /// <summary>
    /// Dispose comes here too, so this can run for a step that never subscribed.
    /// </summary>
    public override void InterruptTask() => _messagingClient.Unsubscribe<ResourceUpdateMessage>(Look);

    private void Look(ResourceUpdateMessage message)
    {
        if (!HasEnough) return;
        // Lets go before completing, since CompleteTask calls its listeners at once and a later
        // update must not complete the step again.
        _messagingClient.Unsubscribe<ResourceUpdateMessage>(Look);
        CompleteTask();
    }

    [Inject]
    private void Construct(IGameResourcesService gameResourcesService, IMessagingClient messagingClient)
    {
        _gameResourcesService = gameResourcesService;
        _messagingClient = messagingClient;
    }
}
