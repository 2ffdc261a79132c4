namespace Kestrum.Core.Input;

internal interface IInputDragService
{
    /// <summary>The way of one frame, as shares of the window's width and height.</summary>
    event Action<Vector2>? OnDragAction;
}
