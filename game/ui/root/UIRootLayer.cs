namespace GameCore.UISystem;

/// <summary>All elements of one priority.</summary>
public sealed class UIRootLayer(int sortingOrder, int siblingIndex, SceneObject elementsParent)
{
    public int SortingOrder => sortingOrder;

    /// <summary>That of the element for which the layer was made.</summary>
    public int SiblingIndex => siblingIndex;

    public SceneObject ElementsParent => elementsParent;

    public List<IUIRootElement> Elements { get; } = [];
}
