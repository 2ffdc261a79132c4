/*
 * Joins what UIRoot needs of a screen: its settings, and ways to receive a layer and an index.
 */
namespace GameCore.UISystem;

public interface IUIRootElement : IUIElement, IUIElementEvents, IUIRootElementSettings
{
    void SetLayer(UIRootLayer layer);

    void SetSiblingIndex(int index);

    void RemoveUIFromRoot();
}
