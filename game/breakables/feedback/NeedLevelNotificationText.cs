/*
 * Pops up a notice with the required level, holds it, fades it out and then reports that it is
 * hidden. SetRequiredLevel only changes the text, so it is called before Play. BreakableItemUI
 * counts a showing when Play returns true and uncounts it in onHidden, so the two must stay
 * paired.
 */
namespace GameModules.BreakableSystem;

/// <summary>Says which level a thing takes that was too strong.</summary>
public sealed class NeedLevelNotificationText : Component, IBreakableItemUI
{
    private Tween _animation;

    public required Group Content { get; init; }
    public required Text NotificationText { get; init; }
    public string TextFormat { get; init; } = "You need level {0}";
    public float StartScale { get; init; } = 0.4f;
    public float ScaleDuration { get; init; } = 0.2f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;
    public float ShowDuration { get; init; } = 1;
    public float FadeDuration { get; init; } = 0.3f;

    public void SetRequiredLevel(int level) => NotificationText.Value = string.Format(TextFormat, level);

    /// <summary>Starts anew while it is still up. Tells whether it was not.</summary>
    public bool Play(Action<IBreakableItemUI> onHidden)
    {
        // Read before Stop, after which it would always be true and a restart would be counted
        // twice for one onHidden.
        var isNew = !_animation.IsRunning;
        _animation.Stop();
        // The last showing faded this to 0 and switched the content off, so both are undone first.
        Content.Opacity = 1;
        Content.Object.Active = true;
        _animation = World.Tweens.Sequence()
            .Append(Content.Object.ScaleTo(1, ScaleDuration).With(ScaleEase).From(new Vector3(StartScale)))
            .Pause(ShowDuration)
            .Append(Content.FadeTo(0, FadeDuration))
            .Tween.TiedTo(Object).OnComplete(() =>
            {
                Content.Object.Active = false;
                onHidden(this);
            });
        return isNew;
    }
}
