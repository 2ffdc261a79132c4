using Content.Art;
using Content.Art.Effects;
using Content.Horses;
using Content.Scenes;
using Content.Sounds;

namespace Content.Places;

/// <summary>
/// Under the last stone there is water: it bursts up over the rider's hat, and he steps back. When it calms down a pump stands there, and
/// the land around turns green.
/// </summary>
/// <param name="site">The pump's.</param>
internal sealed class SpringMoment(Site site) : MonoCommand
{
    private const float Rising = 1.2f, Glad = 2.2f; // seconds
    private const float HopSeconds = 0.45f, Height = 1.5f;

    /// <summary>Beside everything that will stand there, and on no mark.</summary>
    private static readonly Vector3 Dry = new(0, 0, 2.6f);

    private ICameraController _camera = null!;
    private IPlayer _player = null!;

    public override void Execute() => Run(Burst());

    [Inject]
    private void Construct(ICameraController camera, IPlayer player)
    {
        _camera = camera;
        _player = player;
    }

    private IEnumerator<Wait> Burst()
    {
        var isOver = false;
        var spring = Object.AddChild("Spring");
        spring.Place(site.Object.Position + Vector3.UnitY * Height, Quaternion.Identity);
        var jet = spring.AddChild("Jet", Vector3.UnitY * -Height).Add(new ParticleEmitter(WaterEffects.Geyser));
        jet.Object.With(new Heard("splash"), new Rainbow(site.View("rainbow", castsShadow: false), jet));
        jet.Play();
        StepBack();
        spring.Add(CloseUps.Spring.Of());
        _camera.ShowCloseUp(spring, CloseUps.Spring.Eye, () => !isOver);
        yield return Wait.Seconds(Rising);

        spring.Add(Rejoicing.Over("The spring is awake!", site.Scene.Container.Get<Studio>().Kit.Effects));
        _player.AnimatorController.PlayBeamingAnimation();
        yield return Wait.Seconds(Glad);

        jet.Stop();
        isOver = true;
        while (_camera.IsCloseUp || jet.IsAlive) yield return Wait.Frame;
        spring.Destroy();
    }

    /// <summary>Or his horse does.</summary>
    private void StepBack()
    {
        var rider = _player.CurrentMoveController.Transform;
        var spot = World.Space.Ways.NearestFree(site.Object.ToWorld(Dry));
        rider.MoveTo(spot, HopSeconds).With(Ease.OutCubic);
        rider.TurnTo(Angles.Look((site.Object.Position - spot).WithY(0)), HopSeconds);
    }
}
