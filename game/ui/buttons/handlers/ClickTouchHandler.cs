namespace GameCore.UI.Buttons.Handlers;

/// <summary>The base of the handlers that react to whole clicks.</summary>
public abstract class ClickTouchHandler : BaseTouchHandlerMono
{
    private Button? _button;
    private Action? _click;

    /// <summary>The first one on the same object or below it, unless another is given.</summary>
    public Button? ButtonBTN
    {
        get => _button ??= Object.FindBelow<Button>();
        init => _button = value;
    }

    public override event Action? OnTouched, OnCanceled;

    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            base.Interactable = value;
            ButtonBTN?.IsIdle = !value;
        }
    }

    /// <summary>Shows that a click has come. Then it is told.</summary>
    protected virtual void PlayFeedback() { }

    protected override void OnEnabled()
    {
        if (ButtonBTN is { } button) button.Clicked += _click ??= Click;
    }

    protected override void OnDisabled()
    {
        if (ButtonBTN is { } button) button.Clicked -= _click;
    }

    private void Click()
    {
        PlayFeedback();
        if (Interactable) OnTouched?.Invoke();
        else OnCanceled?.Invoke();
    }
}
