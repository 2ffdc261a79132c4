namespace GameCore.Gameplay.AI;

/// <summary>
/// Turns a horse along its line. Where a new line sets out another way, as from a feeder, it turns round before it gathers speed; and
/// it falls back behind a horse that trots just ahead. It never stops for one, so that none can block another.
/// </summary>
/// <param name="traffic">All that are out in the scene. Each joins and leaves by itself.</param>
public sealed class HorseHeading(List<HorseHeading> traffic) : Component, IFrameStep
{
    private const float DegreesASecond = 170, SlowestAt = 70, SlowestShare = 0.15f;
    private const float Distance = 3.2f, Lane = 0.7f, SameWay = 0.7f; // metres, and the cosine between two that go the same way

    private SplineNavigator _navigator = null!;
    private float _left; // degrees

    /// <summary>For a horse that has just been put on its line.</summary>
    public void Align() => (Object.Yaw, _left) = (Wanted(), 0);

    public void FrameStep(float seconds)
    {
        _left = Angles.Between(Object.Yaw, Wanted());
        if (MathF.Abs(_left) > 0.01f) Object.Yaw += Math.Clamp(_left, -DegreesASecond * seconds, DegreesASecond * seconds);
    }

    protected override void OnCreated()
    {
        _navigator = Object.Get<SplineNavigator>();
        _navigator.Follower.Turns = false;
        _navigator.Follower.SpeedAt = (_, speed) => speed * MathF.Max(MathF.Min(1 - MathF.Abs(_left) / SlowestAt, RoomAhead()), SlowestShare);
    }

    protected override void OnEnabled() => traffic.Add(this);

    protected override void OnDisabled() => traffic.Remove(this);

    private float Wanted() => _navigator.Follower is { Spline: { } line } follower
        ? Angles.YawOf(line.DirectionAt(follower.Fraction * line.Length))
        : Object.Yaw;

    /// <summary>From 0, right behind another, to 1 on a free road.</summary>
    private float RoomAhead()
    {
        var (here, ahead, room) = (Object.Position, Object.Forward, 1f);
        foreach (var other in traffic)
        {
            var way = other.Object.Position - here;
            var along = Vector3.Dot(way, ahead);
            if (along is <= 0 or > Distance || other._navigator.Velocity == 0 || (way - ahead * along).LengthSquared() > Lane * Lane) continue;
            if (Vector3.Dot(ahead, other.Object.Forward) > SameWay) room = MathF.Min(room, along * along / (Distance * Distance));
        }
        return room;
    }
}
