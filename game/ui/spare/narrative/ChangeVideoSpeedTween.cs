/*
 * Eases the speed of a film to a target value on Show and back on Hide. Initialize reads the
 * film's own speed, to which both refer, so it has to run before them. Both go through ChangeTo,
 * which keeps a single tween.
 */
namespace Comics.Tweens;

/// <summary>Slows a film down, or speeds it up.</summary>
internal sealed class ChangeVideoSpeedTween : NarrativeUnitTween
{
    private float _initialSpeed = 1;
    private Tween _tween;

    public required Film VideoPlayer { get; init; }
    public float TargetSpeed { get; init; } = 0.5f;
    public float Duration { get; init; } = 1;
    public Easing Ease { get; init; } = Engine.Ease.InOutQuad;

    public override void Initialize() => _initialSpeed = VideoPlayer.Speed;

    public override Tween Show()
    {
        RaiseShown();
        // Show begins at the initial speed even when a Hide was only halfway back.
        VideoPlayer.Speed = _initialSpeed;
        return ChangeTo(TargetSpeed);
    }

    public override Tween Hide() => ChangeTo(_initialSpeed);

    private Tween ChangeTo(float speed)
    {
        _tween.Stop();
        // Speed shortens the time: 1 second at a Speed of 2 takes 0.5.
        var change = World.Tweens.Number(VideoPlayer, static film => film.Speed, static (film, value) => film.Speed = value, speed, Duration / Speed);
        return _tween = change.With(Ease);
    }
}
