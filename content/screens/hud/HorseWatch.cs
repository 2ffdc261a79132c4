using Content.Horses;
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A small eye over the horse's button: it looks after a horse that was left somewhere out of sight, without calling it away from there.</summary>
internal sealed class HorseWatch(SceneObject eye) : Component
{
    private const float LookEvery = 0.5f, Missed = 3; // seconds
    private const float FarOff = 12; // metres

    private ICameraController _camera = null!;
    private IPlayer _player = null!;

    public static SceneObject Build()
    {
        var eye = IconButton(Icon.Eye, 72, Cream).Named("look_at_horse").With(new CameraFocusRequestButton { Key = HorseTemplates.Sight });
        return Box(eye).With(new HorseWatch(eye));
    }

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(ICameraController camera, IPlayer player)
    {
        _camera = camera;
        _player = player;
    }

    private IEnumerator<Wait> Watch()
    {
        for (var missed = 0f; ; missed = IsOutOfSight() ? missed + LookEvery : 0)
        {
            eye.Active = missed >= Missed;
            yield return Wait.Seconds(LookEvery);
        }
    }

    /// <summary>One that is on its way to the rider will be there at once.</summary>
    private bool IsOutOfSight() => World.Find<MountHub>()?.RidingHorseActor is { IsAtLeisure: true } horse
        && Vector3.Distance(horse.Object.Position, _player.MoveController.Transform.Position) > FarOff && !_camera.IsVisibleView(horse.Object.Position);
}
