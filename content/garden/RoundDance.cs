namespace Content.Garden;

/// <summary>Leads dancers round its object, in to the middle and out again. They begin where they stand, and give the rider room.</summary>
internal sealed class RoundDance(SceneObject[] dancers) : Component, IFrameStep
{
    private const float Radius = 3.75f, Swing = 0.35f, Pace = 0.9f, Quickest = 2, Room = 1.1f; // metres, and metres a second
    private const float SecondsInAndOut = 4;
    private const float Openness = 0.5f, Readiness = 4; // how far they face outward, and how soon they turn there
    private const float Outside = 1.7f * Room; // a rider further out than that is passed on the inside

    private IPlayer _player = null!;
    private float _turn, _time;

    protected override void OnStarted() => _turn = MathF.Atan2(dancers[0].LocalPosition.X, dancers[0].LocalPosition.Z);

    void IFrameStep.FrameStep(float seconds)
    {
        _turn = (_turn + seconds * Pace / Radius) % MathF.Tau;
        _time = (_time + seconds) % SecondsInAndOut;
        var rider = Object.ToLocal(_player.CameraTarget.Position).WithY(0);
        var radius = Radius + Swing * MathF.Sin(_time / SecondsInAndOut * MathF.Tau);
        for (var i = 0; i < dancers.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(_turn + MathF.Tau * i / dancers.Length);
            var outward = new Vector3(sin, 0, cos);
            var way = outward * (radius + Swerve(outward, radius, rider)) - dancers[i].LocalPosition;
            dancers[i].LocalPosition += way.Direction() * MathF.Min(way.Length(), Quickest * seconds);
            var onward = Angles.Look(new Vector3(cos, 0, -sin) + outward * Openness);
            dancers[i].LocalRotation = Quaternion.Slerp(dancers[i].LocalRotation, onward, MathF.Min(1, Readiness * seconds));
        }
    }

    /// <summary>Metres outward by which a dancer passes the rider. Inward is the fountain.</summary>
    public static float Swerve(Vector3 outward, float radius, Vector3 rider)
    {
        var lacking = rider.Length() + Room - radius;
        if (lacking is <= 0 or > Outside) return 0;
        var along = Vector3.Distance(outward * rider.Length(), rider);
        return lacking * Math.Clamp(2 - along / Room, 0, 1);
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;
}
