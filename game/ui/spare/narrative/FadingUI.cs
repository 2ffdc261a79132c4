/*
 * Fades a group in and out and decides when it answers the pointer. Show and Hide set the opposite
 * opacity, turn answers off and start a tween; the immediate versions jump straight to the end
 * state. Each path stops the shared tween first, and without a group it changes nothing more.
 */
namespace Comics.Animations;

/// <summary>Fades everything in its group, which answers the pointer only while it is there.</summary>
internal sealed class FadingUI : NarrativeUnitTween
{
    private Group? _group;
    private Tween _fadeTween;

    public Group? Group
    {
        // Searched for on first use. A miss is not remembered, so the next read searches again.
        get => _group ??= Object.Find<Group>();
        init => _group = value;
    }

    public float FadeDuration { get; init; } = 0.3f;
    public Ease FadeEase { get; init; } = Ease.InOutCubic;

    public override Tween Show()
    {
        _fadeTween.Stop();
        if (Group is not { } group) return Nothing();
        Set(0, answers: false);
        Content.Active = true;
        // Answers come back as the fade starts, not when it is complete.
        _fadeTween = group.FadeTo(1, FadeDuration / SafeSpeed).With(FadeEase).OnStart(() => Answer(true));
        RaiseShown();
        return _fadeTween;
    }

    public override Tween Hide()
    {
        _fadeTween.Stop();
        if (Group is not { } group) return Nothing();
        // Hiding begins at full opacity, even if a Show was still under way.
        Set(1, answers: false);
        var content = Content;
        // The content stays active until the fade is over, or the fade would not be seen.
        return _fadeTween = group.FadeTo(0, FadeDuration / SafeSpeed).With(FadeEase).OnComplete(() => content.Active = false);
    }

    public override void ShowImmediately() => SetAtOnce(true);

    public override void HideImmediately() => SetAtOnce(false);

    protected override void OnDisabled() => _fadeTween.Stop();

    private void SetAtOnce(bool isShown)
    {
        _fadeTween.Stop();
        if (Group == null) return;
        Set(isShown ? 1 : 0, isShown);
        Content.Active = isShown;
    }

    private void Set(float opacity, bool answers)
    {
        // Uses the field directly, so callers must first have read Group and found it not null.
        _group!.Opacity = opacity;
        Answer(answers);
    }

    private void Answer(bool answers)
    {
        _group!.Responds = answers;
        _group.CatchesPointer = answers;
    }
}
