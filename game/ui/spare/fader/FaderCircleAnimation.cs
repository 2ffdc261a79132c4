/*
 * Scales and fades a set of pictures together, each with its own sizes and times, until they cover
 * the window. Move builds the way there, and Set holds the settled look for either end. The end of
 * each movement applies that look, since a movement may finish with other sizes or opacities.
 */
namespace Kestrum.SceneFader;

/// <summary>Circles that grow until they cover everything.</summary>
public sealed class FaderCircleAnimation : MovingFaderAnimation
{
    public sealed record AnimationData(Graphic Image, float ShowScaleSize, float HideScaleSize)
    {
        public float ShowScaleDuration { get; init; } = 0.4f;
        public float HideScaleDuration { get; init; } = 0.4f;
        public float ShowFadeDuration { get; init; } = 0.3f;
        public float HideFadeDuration { get; init; } = 0.3f;

        /// <summary>It only flashes up on the way.</summary>
        public bool ShowFadeOut { get; init; }

        public Easing ScaleEase { get; init; } = Ease.OutQuad;
        public Easing FadeEase { get; init; } = Ease.Linear;
    }

    public required AnimationData[] AnimationItems { get; init; }

    /// <summary>Seen only until the circles cover it.</summary>
    public SceneObject? Logo { get; init; }

    protected override void Move(Sequence movement, bool isShown)
    {
        foreach (var item in AnimationItems)
        {
            // Showing and hiding have their own sizes and times, so circles may grow on while they
            // fade away.
            var (size, seconds, fade) = isShown
                ? (item.ShowScaleSize, item.ShowScaleDuration, item.ShowFadeDuration)
                : (item.HideScaleSize, item.HideScaleDuration, item.HideFadeDuration);
            // A flash goes up and back within the usual time: 0.3 seconds become two rounds of
            // 0.15, the second one backwards.
            var flashes = isShown && item.ShowFadeOut;
            movement.Insert(0, item.Image.Object.ScaleTo(size, seconds).With(item.ScaleEase))
                .Insert(0, item.Image.FadeTo(isShown ? 1 : 0, flashes ? fade / 2 : fade).With(item.FadeEase).Loop(flashes ? 2 : 1, LoopType.Yoyo));
        }
    }

    protected override void Set(bool isShown)
    {
        foreach (var item in AnimationItems)
        {
            // Hidden means size 0 and not HideScaleSize, so that the next show grows from nothing.
            item.Image.Object.LocalScale = new(isShown ? item.ShowScaleSize : 0);
            item.Image.Opacity = isShown ? 1 : 0;
        }
    }

    protected override void OnEndShow()
    {
        // A flashing picture has faded out again by now; the settled look brings it back.
        SetAtOnce(isShown: true);
        // Scaled away only now that it is covered, so its going is not seen.
        Logo?.LocalScale = Vector3.Zero;
        base.OnEndShow();
    }

    protected override void OnEndHide()
    {
        SetAtOnce(isShown: false);
        base.OnEndHide();
    }
}
