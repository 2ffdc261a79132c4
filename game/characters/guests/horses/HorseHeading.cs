namespace GameCore.Gameplay.AI;

/// <summary>
/// Turns a horse along its line, and sets its pace by its <see cref="HorseManners"/>. Where a new line sets out another way, as from a
/// feeder, it turns round before it gathers speed.
/// </summary>
public sealed class HorseHeading : Component, IFrameStep
{
    private const float DegreesASecond = 170, SlowestShare = 0.15f;
    private const float SlowestAt = 70, Straight = 0.01f; // degrees that are left to turn

    private SplineNavigator _navigator = null!;
    private HorseManners _manners = null!;
    private float _left; // degrees

    /// <summary>For a horse that has just been put on its line.</summary>
    public void Align()
    {
        Object.Yaw = Wanted();
        _left = 0;
    }

    public void FrameStep(float seconds)
    {
        var wanted = Wanted();
        var turn = Angles.Between(Object.Yaw, wanted + _manners.Veer);
        _left = MathF.Min(MathF.Abs(turn), MathF.Abs(Angles.Between(Object.Yaw, wanted)));
        if (MathF.Abs(turn) > Straight) Object.Yaw += Math.Clamp(turn, -DegreesASecond * seconds, DegreesASecond * seconds);
    }

    protected override void OnCreated()
    {
        _navigator = Object.Get<SplineNavigator>();
        _manners = Object.Get<HorseManners>();
        _navigator.Follower.Turns = false;
        _navigator.Follower.SpeedAt = (_, speed) => speed * MathF.Min(MathF.Max(1 - _left / SlowestAt, SlowestShare), _manners.Share);
    }

    private float Wanted() => _navigator.Follower is { Spline: { } line } follower
        ? Angles.YawOf(line.DirectionAt(follower.Fraction * line.Length))
        : Object.Yaw;
}
