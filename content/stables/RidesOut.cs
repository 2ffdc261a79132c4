using Content.Talkers;

namespace Content.Stables;

/// <summary>Whoever chooses a horse to ride indoors comes out in its saddle, wherever it is until then, and says so.</summary>
internal sealed class RidesOut : Component
{
    private ISaveService _saves = null!;
    private IStableService _stable = null!;

    [Inject]
    private void Construct(IMessagingClient messages, ISaveService saves, IStableService stable)
    {
        _saves = saves;
        _stable = stable;
        messages.Subscribe<HorseCallRequestMessage>(_ => Prepare(), SubscriptionType.Disposable);
    }

    private void Prepare()
    {
        if (!_stable.TryGetDefaultHorse(out var horse)) return;
        var ride = _saves.Load<RideSaveData>(RideSaveData.Key);
        ride.IsRiding = true;
        _saves.Save(RideSaveData.Key, ride);
        Run(World.Find<OwnWords>()!.SayInTime(() => $"I ride out on {horse.Personal.Name}!"));
    }
}
