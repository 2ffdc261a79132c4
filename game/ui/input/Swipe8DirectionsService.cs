namespace Kestrum.Core.Input;

public sealed class Swipe8DirectionsService : ISwipeDirectionsService
{
    private const float Sector = 0.906f;

    public SwipeDirection FindSwipe(Vector2 currentSwipe)
    {
        var (x, y) = (currentSwipe.X, currentSwipe.Y);
        return y > Sector ? SwipeDirection.Up : -y > Sector ? SwipeDirection.Down : -x > Sector ? SwipeDirection.Left : x > Sector ? SwipeDirection.Right
            : x + y > Sector ? SwipeDirection.UpRight : y - x > Sector ? SwipeDirection.UpLeft : -x - y > Sector ? SwipeDirection.DownLeft
            : x - y > Sector ? SwipeDirection.DownRight : SwipeDirection.None;
    }
}
