namespace GameCore.UISystem;

/// <summary>What the root remembers of an element, also while it is closed.</summary>
internal sealed record UIRootElementData(IUIRootElement RootElement, RootElementLifeCycleType LifeCycleType, Action? OnSystemCloseUI);
