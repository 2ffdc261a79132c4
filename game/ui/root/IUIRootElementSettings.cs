/*
 * Tells UIRoot which layer an element belongs to, its order there and how long it lives.
 */
namespace GameCore.UISystem;

public interface IUIRootElementSettings
{
    string SortingGroupName { get; }

    int SiblingIndex { get; }

    RootElementLifeCycleType LiveCycle { get; }

    bool IsShownAtStart { get; }
}
