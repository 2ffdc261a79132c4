namespace GameCore.UI;

/// <summary>Every screen that the ranch has bound, in that order.</summary>
internal sealed class RanchLevelUIInitializer(Container ranch, UIRoot uiRoot) : LevelUIComposer(uiRoot, ranch.GetAll<IUIRootElement>());
