using static Engine.Flattening;

namespace GameCore.Gameplay;

/// <summary>Whoever waits where the rider is about to pass hears him come, on foot or on horseback, and steps aside in good time.</summary>
public sealed class HeardComing : Component, IFrameStep
{
    private const float Every = 0.05f, Notice = 0.7f; // seconds: from one look to the next, and until he is there
    private const float Slowest = 1, Fastest = 20; // metres a second: beyond that he was put elsewhere
    private const float Earshot = 7; // metres
    private const float HalfWidth = 0.3f;

    private readonly List<Neighbour> _near = new(32);
    private IPlayer _player = null!;
    private SceneObject? _mover;
    private Vector2 _last;
    private float _since;

    void IFrameStep.FrameStep(float seconds)
    {
        if ((_since += seconds) < Every || _player.CurrentMoveController is not { } legs) return;
        var here = Flat(legs.Transform.Position);
        var velocity = _mover == legs.Transform ? (here - _last) / _since : default;
        (_mover, _last, _since) = (legs.Transform, here, 0);
        var speed = velocity.Length();
        if (!legs.IsEnabled || speed > Fastest) return;
        if (speed > Slowest) Tell(legs.Transform, velocity / speed, speed * Notice);
        else if (!_player.MoveController.IsEnabled) Tell(legs.Transform, Flat(legs.Transform.Forward), reach: 0); // on foot he makes room himself
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private void Tell(SceneObject mover, Vector2 way, float reach)
    {
        var horse = mover.Find<Bulk>();
        var (ahead, radius) = horse == null ? (0, HalfWidth) : (horse.Reach, horse.Radius);
        var comer = new Approach(mover, _last + way * ahead, way, reach, 2 * ahead, radius);
        World.Space.FindNeighbours(mover, Earshot, _near);
        foreach (var one in _near) one.Object.Find<GivesWay>()?.Hear(comer);
    }
}
