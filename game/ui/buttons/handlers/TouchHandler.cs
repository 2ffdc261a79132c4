namespace GameCore.UI.Buttons.Handlers;

/// <summary>Tells of clicks and shows nothing.</summary>
public sealed class TouchHandler : ClickTouchHandler;
