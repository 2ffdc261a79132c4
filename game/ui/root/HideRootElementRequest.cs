/*
 * Names an element to take out of its layer; the callback runs only if it was in one.
 */
namespace GameCore.UISystem;

public sealed record HideRootElementRequest(IUIRootElement RootElement)
{
    public Action? OnRemovedFromRoot { get; init; }
}
