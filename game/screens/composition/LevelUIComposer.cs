namespace GameCore.UI;

/// <summary>Puts the screens of a scene into the root: all are initialised before the first of them has a place there.</summary>
public abstract class LevelUIComposer(UIRoot uiRoot) : ILevelUIInitializer
{
    public void Initialize()
    {
        var elements = Elements;
        foreach (var (element, _) in elements) element.Initialize();
        foreach (var (element, isShown) in elements)
            uiRoot.TryAddRootElement(new(element)
            {
                OnAddedToLayer = isShown ? element.ShowImmediately : element.HideImmediately,
                OnSystemRemoveFromRoot = element.RemoveUIFromRoot,
            });
    }

    /// <summary>In their order, and whether they are seen from the start.</summary>
    protected abstract (IUIRootElement Element, bool IsShown)[] Elements { get; }
}
