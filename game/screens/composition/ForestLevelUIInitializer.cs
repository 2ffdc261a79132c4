namespace GameCore.UI;

/// <summary>Every screen that the forest has bound, in that order.</summary>
internal sealed class ForestLevelUIInitializer(Container forest, UIRoot uiRoot) : LevelUIComposer(uiRoot, forest.GetAll<IUIRootElement>());
