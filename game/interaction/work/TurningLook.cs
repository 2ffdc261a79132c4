/*
 * Turns parts of a machine and pulses its body, with separate settings for rest and work. Begin
 * starts the pulse and the steady turning, and Stop ends both before the next state begins. The
 * looping tweens run on their own terms: work starts them, and a stop lets them finish their
 * round.
 */
namespace GameModules.InteractableSystem;

/// <summary>Parts turn, and the body pulses.</summary>
public sealed class TurningLook : FeelLook
{
    private readonly List<Tween> _turning = [];
    private readonly JellyAnimation _jelly = new();

    public ResourceConvertorFeelParameters? IdleParameters { get; init; }
    public ResourceConvertorFeelParameters? WorkingParameters { get; init; }
    public SceneObject[] RotateTargets { get; init; } = [];

    /// <summary>Turn only while it works, and end their round when it stops.</summary>
    public LoopRotateTween[] LoopRotateTweens { get; init; } = [];

    public override void StartIdle(FeelStateCore machine) => Begin(machine, IdleParameters);

    public override void StartWork(FeelStateCore machine)
    {
        Begin(machine, WorkingParameters);
        // Outside Begin, so these play even when WorkingParameters is null.
        foreach (var loop in LoopRotateTweens) loop.PlayAnimation();
    }

    public override void Stop()
    {
        foreach (var turn in _turning) turn.Stop();
        // Emptied so that the next stop does not reach for tweens that have already ended.
        _turning.Clear();
        foreach (var loop in LoopRotateTweens) loop.StopAfterCurrentLoop();
        _jelly.Stop();
    }

    private void Begin(FeelStateCore machine, ResourceConvertorFeelParameters? parameters)
    {
        if (parameters == null) return;
        _jelly.Play(machine.ShakeTarget, parameters.Jelly, machine.IdleScale);
        foreach (var part in RotateTargets) _turning.Add(part.TurnOn(parameters.RotationPerSecond, parameters.UseLocalRotation));
    }
}
