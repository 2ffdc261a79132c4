/*
 * Moves a panel between hidden and shown, guarded by State. Initialize must come first, because
 * Show acts only when Hidden and Hide only when Shown; calls during a transition are dropped
 * together with their callback. Fade sets Transition, and OnEndShow or OnEndHide sets the final
 * state. The Force methods skip the fade and go straight to that end.
 */
namespace Kestrum.UI;

/// <summary>A simple panel that fades in and out by itself, outside of the order of screens.</summary>
public class BaseUI : Component
{
    private Tween _transition;

    public Group? CanvasGroup { get; init; }
    public AnimationSettings ShowSettings { get; init; } = new();
    public AnimationSettings HideSettings { get; init; } = new();
    public bool ShowOnStart { get; init; }

    public UIState State { get; private set; } = UIState.Uninitialized;

    private Group Group => CanvasGroup ?? Object.Get<Group>();

    public virtual void Initialize()
    {
        if (ShowOnStart) ForceShow();
        else ForceHide();
    }

    public void ForceShow()
    {
        ShowInstant();
        OnEndShow();
    }

    public void ForceHide()
    {
        HideInstant();
        OnEndHide();
    }

    public void Show(Action? onEnd = null)
    {
        if (State != UIState.Hidden) return;
        // The end of a hide switched the object off, so it must be active again before the fade.
        Object.Active = true;
        ShowAnimation(() =>
        {
            onEnd?.Invoke();
            OnEndShow();
        });
    }

    public void Hide(Action? onEnd = null)
    {
        if (State != UIState.Shown) return;
        HideAnimation(() =>
        {
            onEnd?.Invoke();
            OnEndHide();
        });
    }

    /// <summary>
    /// An override must call onEnd, or Show never brings State to Shown.
    /// </summary>
    public virtual void ShowAnimation(Action onEnd) => Fade(0, 1, ShowSettings, onEnd);

    public virtual void HideAnimation(Action onEnd) => Fade(1, 0, HideSettings, onEnd);

    public virtual void ShowInstant()
    {
        // A running fade has to end first, or it would go on changing the opacity set here.
        _transition.Finish();
        Group.Opacity = 1;
        Object.Active = true;
    }

    public virtual void HideInstant()
    {
        _transition.Finish();
        Group.Opacity = 0;
        Object.Active = false;
    }

    protected virtual void OnEndShow() => State = UIState.Shown;

    protected virtual void OnEndHide()
    {
        State = UIState.Hidden;
        Object.Active = false;
    }

    private void Fade(float from, float to, AnimationSettings settings, Action onEnd)
    {
        _transition.Finish();
        State = UIState.Transition;
        Group.Opacity = from;
        _transition = Group.FadeTo(to, settings.Duration).With(settings.Easing).InRealTime().OnComplete(onEnd);
    }
}
