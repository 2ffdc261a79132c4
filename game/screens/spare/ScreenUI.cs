/*
 * Registers with ScreensService in Init, then fades a group in and out on Show and Hide. Both do
 * nothing when State already fits; otherwise BeginFade stops the running tween before another
 * starts. State also follows the enabling and disabling of the component, so switching the object
 * directly keeps it in step.
 */
namespace NewUI;

/// <summary>A screen that fades in and out by itself, outside of the order of the ranch's screens.</summary>
public class ScreenUI : Component
{
    private ScreensService _screenService = null!;
    private Tween _currentAnimation;

    public required ScreenID ID { get; init; }
    public required Group CanvasGroup { get; init; }
    public bool HideOnRegister { get; init; }
    public bool InteractableOnFade { get; init; } = true;
    public FadeAnimationSettings UnfadeAnimation { get; init; } = new();

    /// <summary>Unless it is told to end at 0, nothing fades.</summary>
    public FadeAnimationSettings FadeAnimation { get; init; } = new();

    /// <summary>
    /// Already Hidden while the fade out still runs, so a Show in that time is not turned away.
    /// </summary>
    public UIState State { get; private set; } = UIState.Hidden;

    public virtual void Init()
    {
        _screenService.Register(this);
        CanvasGroup.Opacity = HideOnRegister ? 0 : 1;
        Object.Active = !HideOnRegister;
    }

    public virtual void Show()
    {
        if (State == UIState.Shown) return;
        BeginFade(UIState.Shown);
        Object.Active = true;
        _currentAnimation = StartUnfadeAnimation().OnComplete(() => CanvasGroup.Responds = true);
    }

    public virtual void Hide()
    {
        if (State == UIState.Hidden) return;
        BeginFade(UIState.Hidden);
        _currentAnimation = StartFadeAnimation().OnComplete(() => Object.Active = false);
    }

    protected virtual Tween StartUnfadeAnimation() => UnfadeAnimation.DoFade(CanvasGroup);

    protected virtual Tween StartFadeAnimation() => FadeAnimation.DoFade(CanvasGroup);

    protected override void OnEnabled() => State = UIState.Shown;

    protected override void OnDisabled() => State = UIState.Hidden;

    [Inject]
    private void Construct(ScreensService screenService) => _screenService = screenService;

    private void BeginFade(UIState to)
    {
        // A fade out left running could switch the object off after a later Show.
        _currentAnimation.Stop();
        State = to;
        // With InteractableOnFade false the group goes deaf for either fade. Completing Show is
        // what turns it on again.
        CanvasGroup.Responds = InteractableOnFade;
    }
}
