namespace GameCore.UI;

/// <summary>A small question that lies over the stables. It takes one answer for each showing, and nothing below it answers until it is gone.</summary>
public abstract class StablesPopupUI : Component
{
    private Tween _fade;
    private bool _buttonUsed;

    public required Group Content { get; init; }
    public required SimpleButtonUI ConfirmButton { get; init; }
    public required SimpleButtonUI CloseButton { get; init; }
    public float ShowContentFadeDuration { get; init; } = 0.15f;
    public float HideContentFadeDuration { get; init; } = 0.15f;

    public void Hide()
    {
        Forget();
        _fade = Content.FadeTo(0, HideContentFadeDuration).OnComplete(() => Content.Object.Active = false);
    }

    public void HideImmediately()
    {
        Forget();
        Content.Opacity = 0;
        Content.Object.Active = false;
    }

    protected void Open()
    {
        _fade.Stop();
        _buttonUsed = false;
        Content.Object.Active = true;
        _fade = Content.FadeTo(1, ShowContentFadeDuration);
    }

    /// <summary>Nothing follows from this showing any more.</summary>
    protected virtual void Forget()
    {
        _fade.Stop();
        _buttonUsed = true;
    }

    protected void Confirm() => Answer(OnConfirmed);

    protected void Dismiss() => Answer(Hide);

    protected abstract void OnConfirmed();

    protected override void OnCreated()
    {
        ConfirmButton.OnClicked += Confirm;
        CloseButton.OnClicked += Dismiss;
    }

    private void Answer(Action answer)
    {
        if (_buttonUsed) return;
        _buttonUsed = true;
        answer();
    }
}
