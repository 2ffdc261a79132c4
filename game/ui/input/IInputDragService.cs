namespace Kestrum.Core.Input;

public interface IInputDragService
{
    /// <summary>The way of one frame, as shares of the window's width and height.</summary>
    event Action<Vector2>? OnDragAction;
}
