namespace Content.Garden;

/// <summary>Leads dancers round its object, in to the middle and out again. They begin where they stand, and give the rider and his horse room.</summary>
internal sealed class RoundDance(SceneObject[] dancers) : Component, IFrameStep
{
    private const float Radius = 3.75f, Swing = 0.35f, Pace = 0.9f, Quickest = 2; // metres, and metres a second
    private const float SecondsInAndOut = 4;
    private const float Openness = 0.5f, Readiness = 4; // how far they face outward, and how soon they turn there

    private Swerving _swerving = null!;
    private float _turn, _time;

    protected override void OnStarted() => _turn = MathF.Atan2(dancers[0].LocalPosition.X, dancers[0].LocalPosition.Z);

    void IFrameStep.FrameStep(float seconds)
    {
        _turn = (_turn + seconds * Pace / Radius) % MathF.Tau;
        _time = (_time + seconds) % SecondsInAndOut;
        _swerving.Look();
        var swing = Swing * MathF.Sin(_time / SecondsInAndOut * MathF.Tau);
        for (var i = 0; i < dancers.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(_turn + MathF.Tau * i / dancers.Length);
            var outward = new Vector3(sin, 0, cos);
            var way = outward * (Radius + MathF.Max(swing, _swerving.At(outward, Radius))) - dancers[i].LocalPosition.WithY(0);
            _swerving.Step(dancers[i], way.Direction() * MathF.Min(way.Length(), Quickest * seconds));
            var onward = Angles.Look(new Vector3(cos, 0, -sin) + outward * Openness);
            dancers[i].LocalRotation = Quaternion.Slerp(dancers[i].LocalRotation, onward, MathF.Min(1, Readiness * seconds));
        }
    }

    [Inject]
    private void Construct(IPlayer player) => _swerving = new(Object, player);
}
