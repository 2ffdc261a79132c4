using Content.Talkers;

namespace Content.Stables;

/// <summary>Whoever chooses a horse to ride indoors is told where it waits, and comes out in its saddle.</summary>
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
        Run(World.Find<OwnWords>()!.SayInTime(() => $"{horse.Personal.Name} waits for me outside!"));
    }
}
