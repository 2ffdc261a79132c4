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
    /// <param name="onOver">The camera turns back to the player.</param>
    public static Routine Begin(SceneObject parent, IGreetingHorse horse, string name, EffectArt effects, Action? onOver = null)
    {
        var friendship = parent.AddChild("Friendship").Add(new Friendship());
        return friendship.World.Routines.Start(friendship.Tell(horse, name, effects, onOver), parent);
    }

    [Inject]
    private void Construct(ICameraController camera, IPlayer player)
    {
        _camera = camera;
        _player = player;
    }

    private IEnumerator<Wait> Tell(IGreetingHorse horse, string name, EffectArt effects, Action? onOver)
    {
        var rider = _player.MoveController.Transform.Position;
        var isOver = false;
        var side = new Vector3(horse.Transform.Position.X <= rider.X ? 1 : -1, 1, 1);
        var feet = rider.WithY(World.Space.HeightAt(rider)); // also below a horse: its hooves belong to the picture
        Object.Place(feet + CloseUps.BesideRider * side, Quaternion.Identity);
        Object.Add(CloseUps.Friendship.Of(_player.MoveController.Transform, horse.Transform, _player.CurrentMoveController!.Transform)); // whatever he sits on
        _camera.ShowCloseUp(Object, CloseUps.Friendship.Eye * side, () => !isOver);
        yield return Wait.Seconds(Uncovered);

        Object.Add(new SceneObject("Call").With(new Heard("whinny")));
        horse.Greet(onTouched: () =>
        {
            Object.Add(Rejoicing.Over($"{name} is yours!", effects, BelowFeet)).LocalPosition = Hearts * side;
            _player.AnimatorController.PlayBeamingAnimation();
        });
        while (horse.IsGreeting) yield return Wait.Frame;

        isOver = true;
        onOver?.Invoke();
        yield return Object.ScaleTo(0, 0.3f).With(Ease.InBack).UntilEnd();
        while (_camera.IsCloseUp) yield return Wait.Frame;
        Object.Destroy();
    }
}
