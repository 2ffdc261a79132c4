/*
 * Covers the window with images that scale and fade together, each with sizes, times and easings
 * of its own. Play builds one real-time sequence from all items, and Set puts them straight into
 * their end state; both stop the running sequence first, so that two never drive the same images.
 */
namespace Kestrum.SceneFader;

/// <summary>Circles that grow until they cover everything.</summary>
public sealed class FaderCircleAnimation : MovingFaderAnimation
{
    private Tween _sequence;

    public sealed record AnimationData(Graphic Image, float ShowScaleSize, float HideScaleSize)
    {
        public float ShowScaleDuration { get; init; } = 0.4f;
        public float HideScaleDuration { get; init; } = 0.4f;
        public float ShowFadeDuration { get; init; } = 0.3f;
        public float HideFadeDuration { get; init; } = 0.3f;
        public Easing ScaleEase { get; init; } = Ease.OutQuad;
        public Easing FadeEase { get; init; } = Ease.Linear;
    }

    public required AnimationData[] AnimationItems { get; init; }

    protected override void Play(bool isShown)
    {
        _sequence.Stop();
        var sequence = World.Tweens.Sequence();
        foreach (var item in AnimationItems)
        {
            var (size, seconds, fade) = isShown ? (item.ShowScaleSize, item.ShowScaleDuration, item.ShowFadeDuration) : (item.HideScaleSize, item.HideScaleDuration, item.HideFadeDuration);
            // Everything is inserted at time 0 and so starts together, and the longest part sets
            // the length: with the default times, the fade ends at 0.3 seconds and the scaling at
            // 0.4.
            sequence.Insert(0, item.Image.Object.ScaleTo(size, seconds).With(item.ScaleEase)).Insert(0, item.Image.FadeTo(isShown ? 1 : 0, fade).With(item.FadeEase));
        }
        _sequence = sequence.Tween.InRealTime();
    }

    protected override void Set(bool isShown)
    {
        _sequence.Stop();
        // Hidden at once means scale 0 and not HideScaleSize, so a show that follows grows from
        // nothing.
        foreach (var item in AnimationItems) (item.Image.Object.LocalScale, item.Image.Opacity) = (new(isShown ? item.ShowScaleSize : 0), isShown ? 1 : 0);
    }
}
