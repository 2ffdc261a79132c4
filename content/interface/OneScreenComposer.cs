namespace Content.Interface;

/// <summary>For a scene that has no other.</summary>
internal sealed class OneScreenComposer(UIRoot uiRoot, IUIRootElement screen) : LevelUIComposer(uiRoot, screen);
