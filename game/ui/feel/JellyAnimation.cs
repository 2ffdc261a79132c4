/*
 * Drives the height factor back and forth between 1 and YFactor, and Squash turns each value into
 * a scale relative to the base scale.
 */
namespace GameModules.InteractableSystem;

/// <summary>Squashes and stretches like jelly, without end: what a body gains in height it loses in width.</summary>
internal sealed class JellyAnimation
{
    private const float Shortest = 0.01f;

    private Tween _tween;
    private SceneObject _target = null!;
    private Vector3 _baseScale;
    private Action<float>? _squash;

    public Tween Play(SceneObject? target, JellyParameters? parameters, Vector3 baseScale)
    {
        Stop();
        if (target == null || parameters is not { Enabled: true }) return default;
        // One leg of the yoyo, so a frequency gives half its period: 1 Hz means 0.5 seconds up and
        // 0.5 back.
        var seconds = parameters.UseFrequency ? 1 / (2 * MathF.Max(parameters.FrequencyHz, Shortest)) : MathF.Max(parameters.Duration, Shortest);
        _target = target;
        _baseScale = baseScale;
        _tween = target.World.Tweens.Number(1, parameters.YFactor, seconds, _squash ??= Squash);
        return _tween.With(parameters.Ease).Loop(Tween.Endless, LoopType.Yoyo).TiedTo(target);
    }

    public void Stop() => _tween.Stop();

    private void Squash(float height)
    {
        // Width squared times height stays 1, which keeps the volume: a height of 1.15 gives a
        // width of about 0.93.
        var width = 1 / MathF.Sqrt(MathF.Max(height, 1e-4f));
        _target.LocalScale = _baseScale * new Vector3(width, height, width);
    }
}
