/*
 * Shakes a workstation's body, using IdleParameters at rest and WorkingParameters at work. Begin
 * starts one looping shake per given channel and stores it, so that StopRunningTweensImpl can end
 * them all.
 */
namespace GameModules.InteractableSystem;

/// <summary>Shakes a workstation.</summary>
public sealed class WorkstationFeel : FeelStateManual
{
    private readonly List<Tween> _shaking = [];

    public ResourceGeneratorFeelParameters? IdleParameters { get; init; }
    public ResourceGeneratorFeelParameters? WorkingParameters { get; init; }

    protected override void StartIdleImpl() => Begin(IdleParameters);

    protected override void StartWorkImpl() => Begin(WorkingParameters);

    protected override void StopRunningTweensImpl()
    {
        foreach (var shake in _shaking) shake.Stop();
        _shaking.Clear();
    }

    private void Begin(ResourceGeneratorFeelParameters? parameters)
    {
        if (parameters == null || ShakeTarget is not { } body) return;
        // Set before the shakes start, so that they set out from the idle scale and not from one
        // left by an earlier movement.
        body.LocalScale = IdleScale;
        if (parameters.Scale is { } scale) Go(body.ShakeScale(scale.Strength, scale.Duration, scale.Vibrato, scale.Randomness, fades: false));
        if (parameters.Rotation is { } turn) Go(body.ShakeTurn(turn.Strength, turn.Duration, turn.Vibrato, turn.Randomness, fades: false));
        // Strength does not fade within a round, so repeated rounds do not die down and flare up
        // again.
        if (parameters.Position is { } move) Go(body.ShakePosition(move.Strength, move.Duration, move.Vibrato, move.Randomness, fades: false));
    }

    private void Go(Tween shake) => _shaking.Add(shake.Loop(-1));
}
