/*
 * Plays a rotation shake on the content and a colour flick on the target, each only if switched
 * on, and both in real time.
 */
namespace GameCore.UI.Buttons.Handlers;

/// <summary>A shake of the head and a flash of colour: not now.</summary>
public sealed record BlockedFeedback
{
    public bool UseRotationShake { get; init; } = true;
    public float ShakeDuration { get; init; } = 0.5f;
    public Vector3 ShakeStrength { get; init; } = new(0, 0, 15);
    public int ShakeVibrato { get; init; } = 100;
    public float ShakeRandomness { get; init; } = 10;
    public bool ShakeFadeOut { get; init; } = true;
    public bool UseColorFlick { get; init; } = true;
    public Color StartColor { get; init; } = Color.White;
    public Color FlickColor { get; init; } = new(1, 0, 0);
    public float FlickDuration { get; init; } = 0.2f;
    public float ReturnDuration { get; init; } = 0.3f;
    public Easing FlickEase { get; init; } = Ease.Linear;
    public Easing ReturnEase { get; init; } = Ease.Linear;

    public void Play(SceneObject content, Graphic? target)
    {
        var tweens = content.World.Tweens;
        if (UseRotationShake)
        {
            // Earlier tweens on the content are finished first, so that quick presses do not pile
            // one shake on another.
            tweens.FinishAll(content);
            content.ShakeTurn(ShakeStrength, ShakeDuration, ShakeVibrato, ShakeRandomness, ShakeFadeOut).InRealTime();
        }
        if (!UseColorFlick || target == null) return;
        tweens.FinishAll(target);
        // The target ends in StartColor too, whatever colour it had before.
        target.Color = StartColor;
        target.ColorTo(FlickColor, FlickDuration).With(FlickEase).InRealTime();
        // The return waits out the flick: by default FlickColor is reached after 0.2 seconds and
        // StartColor again after 0.5.
        target.ColorTo(StartColor, ReturnDuration).With(ReturnEase).After(FlickDuration).InRealTime();
    }
}
