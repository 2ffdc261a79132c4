namespace Kestrum.Core.Input;

internal sealed class Swipe4DirectionsService : ISwipeDirectionsService
{
    private const float Sector = 0.707f;

    public SwipeDirection FindSwipe(Vector2 currentSwipe) => currentSwipe switch
    {
        { Y: > Sector } => SwipeDirection.Up,
        { Y: < -Sector } => SwipeDirection.Down,
        { X: < -Sector } => SwipeDirection.Left,
        { X: > Sector } => SwipeDirection.Right,
        _ => SwipeDirection.None,
    };
}
