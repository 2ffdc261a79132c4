/*
 * Turns the chosen parts of a workstation and pulses its body, with one set of parameters for rest
 * and one for work. Begin builds looping turns from the speed and keeps them for
 * StopRunningTweensImpl. That method halts them and the pulse, but lets the loop tweens finish
 * their round.
 */
namespace GameModules.InteractableSystem;

/// <summary>Turns parts of a workstation and lets its body pulse.</summary>
public sealed class WorkstationRotatingFeel : FeelStateManual
{
    private const float Still = 1e-5f;

    private readonly List<Tween> _turning = [];
    private readonly JellyAnimation _jelly = new();

    public ResourceConvertorFeelParameters? IdleParameters { get; init; }
    public ResourceConvertorFeelParameters? WorkingParameters { get; init; }
    public IReadOnlyList<SceneObject> RotateTargets { get; init; } = [];
    public IReadOnlyList<LoopRotateTween> LoopRotateTweens { get; init; } = [];

    protected override void StartIdleImpl() => Begin(IdleParameters);

    protected override void StartWorkImpl()
    {
        Begin(WorkingParameters);
        foreach (var loop in LoopRotateTweens) loop.PlayAnimation();
    }

    protected override void StopRunningTweensImpl()
    {
        foreach (var turn in _turning) turn.Stop();
        _turning.Clear();
        foreach (var loop in LoopRotateTweens) loop.StopAfterCurrentLoop();
        _jelly.Stop();
    }

    private void Begin(ResourceConvertorFeelParameters? parameters)
    {
        if (parameters == null) return;
        _jelly.Play(ShakeTarget, parameters.Jelly, IdleScale);
        var speed = parameters.RotationPerSecond;
        var most = MathF.Max(MathF.Abs(speed.X), MathF.Max(MathF.Abs(speed.Y), MathF.Abs(speed.Z)));
        // A speed of nearly zero has no direction to normalize and would make the duration below
        // divide by zero. The pulse has already begun and goes on.
        if (most < Still) return;
        var round = Vector3.Normalize(speed) * Angles.PerTurn;
        // At 180 degrees per second about Y, a round is 360 degrees and lasts 360 / 180 = 2
        // seconds. Linear easing keeps the speed even where rounds meet.
        foreach (var part in RotateTargets)
            _turning.Add(part.TurnBy(round, Angles.PerTurn / most, parameters.UseLocalRotation).With(Ease.Linear).Loop(-1));
    }
}
