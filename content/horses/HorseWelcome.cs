using Content.Art.Effects;

namespace Content.Horses;

/// <summary>The great moments at the horse corner: the horses get all the hay, and the chosen one greets its rider.</summary>
internal sealed class HorseWelcome(HorsePurchaseSpot spot, MountHub hub, EffectArt effects) : Component
{
    private IPlayer _player = null!;
    private IStableService _stable = null!;

    protected override void OnCreated() => spot.OnPurchased += Greet;

    [Inject]
    private void Construct(IPlayer player, IStableService stable, IMessagingClient messages)
    {
        _player = player;
        _stable = stable;
        messages.Subscribe<CompleteTaskMessage>(FeedTheRest, SubscriptionType.Disposable);
    }

    /// <summary>Nothing else on the ranch takes hay yet, and it would stay in the rider's arms.</summary>
    private void FeedTheRest(CompleteTaskMessage message)
    {
        if (spot is { IsConditionPassed: true, IsPurchased: false }) _player.ClearHands();
    }

    private void Greet()
    {
        if (hub.RidingHorseActor is { } horse && _stable.TryGetDefaultHorse(out var chosen)) Friendship.Begin(Object, horse, chosen.Personal.Name, effects);
    }
}
