/*
 * Runs the start screen up to the click on its button. The click sets a flag and hides the UI, and
 * the end of hiding removes it from the root only if that flag is set.
 */
namespace Kestrum.UI;

/// <summary>Welcomes the player once, and is gone for good when he starts.</summary>
internal sealed class StartUI : UIRootElementMono
{
    private bool _isStarted;

    public required Button StartButton { get; init; }

    public override IProgressOperation Initialize()
    {
        StartButton.Clicked += StartClicked;
        return base.Initialize();
    }

    protected override ProgressOperation CreateBaseInitializeProgressOperation() => new EmptyProgressOperation();

    protected override void OnEndHide()
    {
        base.OnEndHide();
        if (_isStarted) RemoveUIFromRoot();
    }

    private void StartClicked()
    {
        // Set before Hide, so that OnEndHide finds it even if hiding ends at once.
        _isStarted = true;
        Hide();
    }
}
