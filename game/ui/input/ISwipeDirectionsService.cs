namespace Kestrum.Core.Input;

internal interface ISwipeDirectionsService
{
    /// <summary>Takes a way of length 1, or none.</summary>
    SwipeDirection FindSwipe(Vector2 currentSwipe);
}
