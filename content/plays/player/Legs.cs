using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>Steers the rider over free ground with the stick, as a player would.</summary>
internal sealed class Legs(IWorldStage stage, Means means = Means.Stick)
{
    private const float CornerSize = 0.35f, Headway = 0.2f, There = 0.05f; // metres
    private const float Patience = 1.2f, PlanEvery = 0.5f; // seconds
    private const float Dither = 3; // also in seconds: for who moves, and gets no nearer
    private const float LeastPush = 0.3f;

    private readonly Way _way = new();
    private readonly Steering _steering = new(stage, means);

    /// <summary>He goes round where others stand and wait, as the guide line does.</summary>
    public bool IsPolite { get; init; }

    /// <summary>Where he is; nothing while no scene is in play.</summary>
    public SceneObject? Rider => stage.World.Scenes.Current?.Container is { IsDisposed: false } scene && scene.Find<IPlayer>() is { } player
        && player.MoveController.Transform is { IsActive: true } rider ? rider : null;

    /// <summary>He may have to run back to the stirrup.</summary>
    private bool IsGettingOn => stage.World.Find<RidingHorseActor>() is { RidingMoveController: { IsMounted: true, IsEnabled: false } };

    public float DistanceTo(Vector3 point) => Rider is { } rider ? Level(point - rider.Position).Length() : float.PositiveInfinity;

    /// <summary>Goes there until he is so near, or until he has got no nearer for a while.</summary>
    public IEnumerable Walk(Func<Vector3?> goal, float near, float seconds)
    {
        var clock = stage.World.Clock;
        var planned = double.MinValue;
        var end = clock.RealTime + seconds;
        var (aim, least) = (default(Vector3), float.PositiveInfinity); // the way that is left to it
        var last = default(Vector3);
        var (moved, nearer) = (clock.RealTime, clock.RealTime);
        while (Rider is { } rider && IsBefore(end, clock) && goal() is { } point && DistanceTo(point) > near)
        {
            if (clock.RealTime - planned > PlanEvery)
            {
                stage.World.Space.Ways.Find(rider.Position, point, _way, isPolite: IsPolite);
                var left = _way.Length + Level(point - _way.Corners.LastOrDefault(rider.Position)).Length();
                planned = clock.RealTime;
                if (left < least - Headway || Vector3.Distance(point, aim) > Headway) (aim, least, nearer) = (point, left, clock.RealTime);
            }
            if (Vector3.Distance(rider.Position, last) > Headway) (last, moved) = (rider.Position, clock.RealTime);
            if (stage.World.Find<ICameraController>() is { IsAway: true } || IsGettingOn) moved = nearer = clock.RealTime; // until he is seen again, or sits
            if (clock.RealTime - moved > Patience || clock.RealTime - nearer > Dither) break;
            Push(Direction(rider.Position));
            yield return null;
        }
        Push(default);
        yield return null;
    }

    /// <summary>Straight ahead, whatever lies between, for so long.</summary>
    public IEnumerable Head(Vector3 point, float seconds)
    {
        var clock = stage.World.Clock;
        var end = clock.RealTime + seconds;
        while (Rider is { } rider && IsBefore(end, clock) && DistanceTo(point) > 1)
        {
            Push(Vector3.Normalize(Level(point - rider.Position)));
            yield return null;
        }
        Push(default);
        yield return null;
    }

    /// <summary>A restart brings another clock, and ends whatever he was about.</summary>
    private bool IsBefore(double end, Clock clock) => stage.World.Clock == clock && clock.RealTime < end;

    /// <summary>The stick points as the camera looks.</summary>
    private void Push(Vector3 direction)
    {
        var way = Vector3.Transform(direction, Angles.Turn(0, -stage.World.Views.Yaw, 0));
        _steering.Push(Flattening.Flat(way));
    }

    private Vector3 Direction(Vector3 from)
    {
        while (_way.Corners.Count > 1 && Level(_way.Corners[0] - from).Length() < CornerSize) _way.Corners.RemoveAt(0);
        if (_way.Corners.Count == 0) return default;
        var to = Level(_way.Corners[0] - from);
        return to.Length() < There ? default : Vector3.Normalize(to) * MathF.Min(1, to.Length() / CornerSize + LeastPush);
    }

    private static Vector3 Level(Vector3 way) => way with { Y = 0 };
}
