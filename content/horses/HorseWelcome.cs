using Content.Art.Effects;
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
        _player = player;
        _stable = stable;
        _camera = camera;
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
        var moment = Object.AddChild("Welcome");
        var isOver = false;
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
        moment.Add(Rejoicing.Over($"{name} is yours!", wordsAt: new(-0.6f, -1.45f, -0.8f), effects)).LocalPosition = new(0.5f, 0.2f, -0.2f);
        _player.AnimatorController.PlayBeamingAnimation();
    }
}
