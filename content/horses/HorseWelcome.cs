using Content.Art.Effects;
using Content.Interface;
using Content.Sounds;

namespace Content.Horses;

/// <summary>The great moments at the horse corner: the horses get all the hay, and the chosen one greets its rider.</summary>
internal sealed class HorseWelcome(HorsePurchaseSpot spot, MountHub hub, EffectArt effects) : Component
{
    private const float Uncovered = 0.5f; // the cards have to be out of the way first

    /// <summary>Between horse and rider, as seen from his feet; and from there to the camera.</summary>
    private static readonly Vector3 Between = new(-0.9f, 1.3f, 0), CloseUp = new(0.5f, 1.3f, -5.4f);

    private ICameraController _camera = null!;
    private IPlayer _player = null!;
    private IStableService _stable = null!;

    protected override void OnCreated() => spot.OnPurchased += () => Run(Greet());

    [Inject]
    private void Construct(IPlayer player, IStableService stable, ICameraController camera, IMessagingClient messages)
    {
        (_player, _stable, _camera) = (player, stable, camera);
        messages.Subscribe<CompleteTaskMessage>(FeedTheRest, SubscriptionType.Disposable);
    }

    /// <summary>Nothing else on the ranch takes hay yet, and it would stay in the rider's arms.</summary>
    private void FeedTheRest(CompleteTaskMessage message)
    {
        if (spot is { IsConditionPassed: true, IsPurchased: false }) _player.ClearHands();
    }

    private IEnumerator<Wait> Greet()
    {
        if (hub.RidingHorseActor is not { } horse || !_stable.TryGetDefaultHorse(out var chosen)) yield break;
        var (moment, isOver) = (Object.AddChild("Welcome"), false);
        moment.Position = _player.MoveController.Transform.Position + Between;
        _camera.ShowCloseUp(moment, CloseUp, () => !isOver);
        yield return Wait.Seconds(Uncovered);
        moment.Add(new SceneObject("Call").With(new Heard("whinny")));
        horse.Greet(onTouched: () => Rejoice(moment, chosen.Personal.Name));
        while (horse.IsGreeting) yield return Wait.Frame;
        isOver = true;
        yield return moment.ScaleTo(0, 0.3f).With(Ease.InBack).UntilEnd();
        while (_camera.IsCloseUp) yield return Wait.Frame;
        moment.Destroy();
    }

    private void Rejoice(SceneObject moment, string name)
    {
        var joy = new SceneObject("Joy") { LocalPosition = new(0.5f, 0.2f, -0.2f) }.With(new Heard("heart"), new Heard("gift"));
        var hearts = HorseEffects.Love with { PlaysAtOnce = true, Burst = 4, Size = new(0.1f, 0.22f), Spread = new(1.1f, 0.3f, 0.3f) };
        joy.AddChild("Hearts").With(new ParticleEmitter(hearts)).LocalPosition = Vector3.UnitY * 0.4f;
        effects["confetti"].Build(joy);
        var words = Floating.Over(joy, "Name", -1.45f, isInFront: true).Holding(Parts.Tag($"{name} is yours!", Theme.Honey, 52).Comes(Motions.Pop));
        words.LocalPosition += new Vector3(-0.6f, 0, -0.8f);
        words.LocalScale *= 0.45f; // the camera is near
        moment.Add(joy);
        _player.AnimatorController.PlayBeamingAnimation();
    }
}
