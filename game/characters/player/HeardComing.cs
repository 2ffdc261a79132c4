using static Engine.Flattening;

namespace GameCore.Gameplay;

/// <summary>
/// Whoever waits where the rider is about to pass hears him come, on foot or on horseback, and steps aside in good time. So he does for his horse when
/// it comes or stands there alone, and for any other horse that trots home or to him; his own horse does, too.
/// </summary>
public sealed class HeardComing : Component, IFrameStep
{
    private const float Every = 0.05f, Notice = 0.7f; // seconds: from one look to the next, and until he is there
    private const float Slowest = 1, Fastest = 20; // metres a second: beyond that he was put elsewhere
    private const float Earshot = 7; // metres
    private const float HalfWidth = 0.3f;

    private readonly List<Neighbour> _near = new(32);
    private readonly Predicate<LooseHorse> _tellOfLoose;
    private IPlayer _player = null!;
    private Seen _rider, _horse;
    private float _since;

    public HeardComing() => _tellOfLoose = horse =>
    {
        if (horse.IsAbout || horse.Velocity != default) Tell(horse.Object, horse.Object.Get<Bulk>(), Flat(horse.Velocity));
        return false;
    };

    void IFrameStep.FrameStep(float seconds)
    {
        if ((_since += seconds) < Every) return;
        if (_player.CurrentMoveController is { IsEnabled: true, Transform: var rider }) Follow(rider, ref _rider);
        if (World.Find<RidingHorseActor>() is { IsWorking: true, RidingMoveController.IsMounted: false } horse) Follow(horse.Object, ref _horse);
        World.Find(_tellOfLoose);
        _since = 0;
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;

    private void Follow(SceneObject mover, ref Seen seen)
    {
        var here = Flat(mover.Position);
        var velocity = mover == seen.Mover ? (here - seen.Spot) / _since : default;
        seen = new(mover, here);
        if (velocity.Length() < Fastest) Tell(mover, mover.Find<Bulk>(), velocity);
    }

    private void Tell(SceneObject mover, Bulk? horse, Vector2 velocity)
    {
        var speed = velocity.Length();
        if (speed > Slowest) Tell(mover, horse, velocity / speed, speed * Notice);
        else if (horse != null) Tell(mover, horse, Flat(mover.Forward), reach: 0); // who stands on his feet makes room himself
    }

    private void Tell(SceneObject mover, Bulk? horse, Vector2 way, float reach)
    {
        var (ahead, radius) = horse == null ? (0, HalfWidth) : (horse.Reach, horse.Radius);
        var comer = new Approach(mover, Flat(mover.Position) + way * ahead, way, reach, 2 * ahead, radius);
        World.Space.FindNeighbours(mover, Earshot, _near);
        foreach (var one in _near) one.Object.Find<IGivesWay>()?.Hear(comer);
    }

    /// <summary>Where somebody was at the last look.</summary>
    private readonly record struct Seen(SceneObject? Mover, Vector2 Spot);
}
