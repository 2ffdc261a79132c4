using Content.Art.Effects;
using Content.Scenes;
using Content.Sounds;

namespace Content.Horses;

/// <summary>A horse has become the player's own: it trots up to him and lays its head against him, and the camera is there.</summary>
internal sealed class Friendship : Component
{
    private const float BelowFeet = 0.89f; // of the picture
    private const float Uncovered = 0.5f; // what covered the picture has to be out of the way first

    /// <summary>As seen from between them: over both heads, so that one sees them touch.</summary>
    private static readonly Vector3 Hearts = new(0.5f, 0.9f, -0.2f);

    private ICameraController _camera = null!;
    private IPlayer _player = null!;

    /// <param name="parent">What the moment hangs below. It ends with it.</param>
    /// <param name="horse">Already there, and free to go.</param>
    /// <param name="name">That the player learns.</param>
    /// <param name="effects">For the joy.</param>
    /// <param name="onPlaced">It is known where they meet: a horse that was not there yet can come from the right side.</param>
    /// <param name="onOver">The camera turns back to the player.</param>
    public static Routine Begin(
        SceneObject parent, IGreetingHorse horse, string name, EffectArt effects, Action<Meeting>? onPlaced = null, Action? onOver = null)
    {
        var friendship = parent.AddChild("Friendship").Add(new Friendship());
        return friendship.World.Routines.Start(friendship.Tell(horse, name, effects, onPlaced, onOver), parent);
    }

    [Inject]
    private void Construct(ICameraController camera, IPlayer player)
    {
        _camera = camera;
        _player = player;
    }

    private IEnumerator<Wait> Tell(IGreetingHorse horse, string name, EffectArt effects, Action<Meeting>? onPlaced, Action? onOver)
    {
        var rider = _player.MoveController.Transform;
        var isOver = false;
        yield return Wait.UntilEnd(World.Find<BackInSaddle>()!.LetRiderOff(() => !isOver)); // or his own horse would be before him
        var meeting = new MeetingPlaces(World).Find(rider, horse.Transform, Object.Add(CloseUps.Friendship.Of(horse.Transform, rider)));
        onPlaced?.Invoke(meeting);
        _camera.ShowCloseUp(Object, meeting.InScene(CloseUps.Friendship.Eye), () => !isOver); // his own horse does not follow him from now on
        foreach (var wait in StepTo(meeting.Rider)) yield return wait;
        yield return Wait.Seconds(Uncovered);

        Object.Add(new SceneObject("Call").With(new Heard("whinny")));
        horse.Greet(new(_player, meeting.Ahead, meeting.Side, onTouched: () =>
        {
            Object.Add(Rejoicing.Over($"{name} is yours!", effects, BelowFeet)).Position = Object.Position + meeting.InScene(Hearts);
            _player.AnimatorController.PlayBeamingAnimation();
        }));
        while (horse.IsGreeting) yield return Wait.Frame;

        isOver = true;
        onOver?.Invoke();
        yield return Object.ScaleTo(0, 0.3f).With(Ease.InBack).UntilEnd();
        while (_camera.IsCloseUp) yield return Wait.Frame;
        Object.Destroy();
    }

    private IEnumerable<Wait> StepTo(Vector3 spot)
    {
        const float There = 0.3f, Patience = 1.5f; // metres, and seconds
        if (Vector3.Distance(_player.MoveController.Transform.Position, spot) < There) yield break;
        _player.StepUpTo(spot);
        var givesUpAt = World.Clock.Time + Patience;
        while (World.Clock.Time < givesUpAt && Vector3.Distance(_player.MoveController.Transform.Position, spot) > There) yield return Wait.Frame;
    }
}
