namespace Core.Income;

/// <summary>
/// Counts a shown amount from one value to another. What lies between passes through a real number and may be inexact when
/// it is large; the last value is always the true one. Keep one for each label: it is used again.
/// </summary>
public sealed class TweenPV
{
    private readonly World _world;
    private readonly Action<PlaceValueNumberInt> _onStep;
    private readonly Action? _onComplete;
    private readonly Action<float> _step;
    private PlaceValueNumberInt _from, _to;
    private Tween _tween;

    public TweenPV(World world, Action<PlaceValueNumberInt> onStep, Action? onComplete = null)
    {
        _world = world;
        _onStep = onStep;
        _onComplete = onComplete;
        _step = Step;
    }

    /// <summary>Takes the place of a count that still runs, unless that leads there already: begun anew in each frame, it would get nowhere.</summary>
    public void PlaceValue(PlaceValueNumberInt from, PlaceValueNumberInt to, float duration)
    {
        if (_tween.IsRunning && to == _to) return;
        _tween.Stop();
        (_from, _to) = (from, to);
        _tween = _world.Tweens.Number(0, 1, duration, _step).With(Ease.Linear);
        if (_onComplete != null) _tween.OnComplete(_onComplete);
        if (duration <= 0) _tween.Finish();
    }

    /// <summary>Stays at what it shows.</summary>
    public void Stop() => _tween.Stop();

    private void Step(float share) =>
        _onStep(share >= 1 ? _to : (PlaceValueNumberInt)Math.Max(0, double.Lerp((double)_from, (double)_to, share)));
}
