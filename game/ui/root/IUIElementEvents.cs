namespace GameCore.UISystem;

public interface IUIElementEvents
{
    event Action<UIRootElementMono>? OnShow;

    event Action<UIRootElementMono>? OnHide;

    /// <summary>Done when it is there, which may be after others have closed. Fails when something else is asked of it first.</summary>
    IProgressOperation Show();

    void ShowImmediately();

    IProgressOperation Hide();

    void HideImmediately();
}
