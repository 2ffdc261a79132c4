/*
 * Shakes a machine's body with one set of channels at rest and another at work. Both starts go
 * through Begin, which loops a shake for each channel given and keeps it in a list. Stop ends and
 * forgets them, and has to run before the next start, or the shakes would pile up; FeelStateCore
 * does so on each switch.
 */
namespace GameModules.InteractableSystem;

/// <summary>The body shakes.</summary>
public sealed class ShakingLook : FeelLook
{
    private readonly List<Tween> _shaking = [];

    public ResourceGeneratorFeelParameters? IdleParameters { get; init; }
    public ResourceGeneratorFeelParameters? WorkingParameters { get; init; }

    public override void StartIdle(FeelStateCore machine) => Begin(machine, IdleParameters);

    public override void StartWork(FeelStateCore machine) => Begin(machine, WorkingParameters);

    public override void Stop()
    {
        foreach (var shake in _shaking) shake.Stop();
        _shaking.Clear();
    }

    private void Begin(FeelStateCore machine, ResourceGeneratorFeelParameters? parameters)
    {
        // A state without parameters, or a machine without a body, stays still.
        if (parameters == null || machine.ShakeTarget is not { } body) return;
        body.LocalScale = machine.IdleScale;
        if (parameters.Scale is { } scale) Go(body.ShakeScale(scale.Strength, scale.Duration, scale.Vibrato, scale.Randomness, fades: false));
        if (parameters.Rotation is { } turn) Go(body.ShakeTurn(turn.Strength, turn.Duration, turn.Vibrato, turn.Randomness, fades: false));
        if (parameters.Position is { } move) Go(body.ShakePosition(move.Strength, move.Duration, move.Vibrato, move.Randomness, fades: false));
    }

    private void Go(Tween shake) => _shaking.Add(shake.Loop(Tween.Endless));
}
