namespace Kestrum.UI;

/// <summary>The base of buttons that do one thing and then tell that they were clicked.</summary>
public abstract class ActionButtonUI : BaseButtonUI
{
    public override event Action? OnClicked, OnCanceled;

    protected override void TouchHandler_OnTouched()
    {
        if (Act()) OnClicked?.Invoke();
    }

    protected override void TouchHandler_OnCanceled() => OnCanceled?.Invoke();

    /// <summary>False when the click came to nothing and is not to be told of.</summary>
    protected abstract bool Act();
}
