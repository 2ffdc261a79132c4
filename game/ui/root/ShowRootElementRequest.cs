namespace GameCore.UISystem;

public sealed record ShowRootElementRequest(IUIRootElement RootElement)
{
    public Action? OnAddedToLayer { get; init; }

    /// <summary>When the root itself closes it, before a change of scene.</summary>
    public Action? OnSystemRemoveFromRoot { get; init; }
}
