namespace GameCore.Gameplay.AI;

/// <summary>Turns a horse along its line. Where a new line sets out another way, as from a feeder, it turns round before it gathers speed.</summary>
public sealed class HorseHeading : Component, IFrameStep
{
    private const float DegreesASecond = 170, SlowestAt = 70, SlowestShare = 0.15f;

    private SplineFollower _follower = null!;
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
        _follower = Object.Get<SplineFollower>();
        _follower.Turns = false;
        _follower.SpeedAt = (_, speed) => speed * MathF.Max(1 - MathF.Abs(_left) / SlowestAt, SlowestShare);
    }

    private float Wanted() => _follower.Spline is { } line ? Angles.YawOf(line.DirectionAt(_follower.Fraction * line.Length)) : Object.Yaw;
}
