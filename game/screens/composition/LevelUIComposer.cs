namespace GameCore.UI;

/// <summary>Puts the screens of a scene into the root: all are initialised before the first of them has a place there.</summary>
public abstract class LevelUIComposer(UIRoot uiRoot, params IUIRootElement[] elements) : ILevelUIInitializer
{
    public void Initialize()
    {
        foreach (var element in elements) element.Initialize();
        foreach (var element in elements)
            uiRoot.TryAddRootElement(new(element)
            {
                OnAddedToLayer = element.IsShownAtStart ? element.ShowImmediately : element.HideImmediately,
                OnSystemRemoveFromRoot = element.RemoveUIFromRoot,
            });
    }
}
