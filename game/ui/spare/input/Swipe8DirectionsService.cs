namespace Kestrum.Core.Input;

internal sealed class Swipe8DirectionsService : ISwipeDirectionsService
{
    private const float Sector = 0.906f; // the cosine of 25 degrees

    /// <summary>The straight ones come first. The slanted ones are longer than 1, and so take all that lies between.</summary>
    private static readonly (SwipeDirection Direction, Vector2 Way)[] Ways =
    [
        (SwipeDirection.Up, new(0, 1)),
        (SwipeDirection.Down, new(0, -1)),
        (SwipeDirection.Left, new(-1, 0)),
        (SwipeDirection.Right, new(1, 0)),
        (SwipeDirection.UpRight, new(1, 1)),
        (SwipeDirection.UpLeft, new(-1, 1)),
        (SwipeDirection.DownLeft, new(-1, -1)),
        (SwipeDirection.DownRight, new(1, -1)),
    ];

    public SwipeDirection FindSwipe(Vector2 currentSwipe)
    {
        foreach (var (direction, way) in Ways)
            if (Vector2.Dot(currentSwipe, way) > Sector) return direction;
        return SwipeDirection.None;
    }
}
