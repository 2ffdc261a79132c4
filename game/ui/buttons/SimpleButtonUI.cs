/*
 * Passes on the handler's touch and cancel, which BaseButtonUI subscribes to, as OnClicked and
 * OnCanceled.
 */
namespace GameCore.UI.Buttons;

/// <summary>Only tells that it was clicked.</summary>
public sealed class SimpleButtonUI : BaseButtonUI
{
    public override event Action? OnClicked, OnCanceled;

    protected override void TouchHandler_OnTouched() => OnClicked?.Invoke();

    protected override void TouchHandler_OnCanceled() => OnCanceled?.Invoke();
}
