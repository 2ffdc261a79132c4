namespace Content.Interface;

/// <summary>For a scene that has no other.</summary>
internal sealed class OneScreenComposer(UIRoot uiRoot, IUIRootElement screen, bool isShown) : LevelUIComposer(uiRoot)
{
    protected override (IUIRootElement Element, bool IsShown)[] Elements => [(screen, isShown)];
}
