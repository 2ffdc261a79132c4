using Content.Art.Effects;
using Content.Screens;
using Content.Sounds;

namespace Content.Horses;

/// <summary>The great moments at the horse corner: the horses get all the hay, and the chosen one greets its rider.</summary>
internal sealed class HorseWelcome(HorsePurchaseSpot spot, MountHub hub, EffectArt effects) : Component
{
    private const float Uncovered = 0.45f, NameSeconds = 3; // the cards have to be out of the way first

    private IPlayer _player = null!;
    private IStableService _stable = null!;

    protected override void OnCreated() => spot.OnPurchased += () => Run(Greet());

    [Inject]
    private void Construct(IPlayer player, IStableService stable, IMessagingClient messages)
    {
        (_player, _stable) = (player, stable);
        messages.Subscribe<CompleteTaskMessage>(FeedTheRest, SubscriptionType.Disposable);
    }

    /// <summary>Nothing else on the ranch takes hay yet, and it would stay in the rider's arms.</summary>
    private void FeedTheRest(CompleteTaskMessage message)
    {
        if (spot is { IsConditionPassed: true, IsPurchased: false }) _player.ClearHands();
    }

    private IEnumerator<Wait> Greet()
    {
        yield return Wait.Seconds(Uncovered);
        if (hub.RidingHorseActor is not { } horse || !_stable.TryGetDefaultHorse(out var chosen)) yield break;
        horse.Object.Get<RidingHorseAnimatorController>().Greet();
        var party = new SceneObject("Welcome") { LocalPosition = horse.Object.Position }.With(new Heard("whinny"), new Heard("gift"));
        effects["confetti"].Build(party).LocalPosition = Vector3.UnitY;
        effects["hearts"].Build(party).LocalPosition = Vector3.UnitY * 1.9f;
        var name = Floating.Over(party, "Name", 1, isInFront: true)
            .Holding(Parts.Tag($"{chosen.Personal.Name} is yours!", Theme.Honey, 52).Comes(Screens.Ways.Pop));
        name.LocalPosition -= new Vector3(0.6f, 0, 2.4f); // below the horse: the arrow is about to come above it
        Object.Add(party);
        yield return Wait.Seconds(NameSeconds);
        yield return name.ScaleTo(0, 0.2f).With(Ease.InBack).UntilEnd();
        party.Destroy();
    }
}
