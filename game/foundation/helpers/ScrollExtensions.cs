/// <summary>Brings an entry of a list to the top of its window.</summary>
public static class ScrollExtensions
{
    /// <summary>How far the list has to be moved up, so that there is still so much room above the entry.</summary>
    public static float GetScrollVerticalPosition(this Scroll scroll, Rectangle target, float topOffset = 0)
    {
        var window = scroll.Object.Find<Rectangle>()!;
        window.Rebuild();
        var scale = scroll.Object.FindAbove<Canvas>()!.Scale;
        return scroll.At.Y + (target.OnWindow.Y - window.OnWindow.Y) / scale - topOffset;
    }

    public static void ScrollVerticalImmediately(this Scroll scroll, Rectangle target, float topOffset = 0) =>
        scroll.At = scroll.At with { Y = scroll.GetScrollVerticalPosition(target, topOffset) };

    /// <param name="scroll">What scrolls.</param>
    /// <param name="target">An entry.</param>
    /// <param name="topOffset">The room above it.</param>
    /// <param name="scrollSpeed">Units a second.</param>
    public static Tween ScrollVertical(this Scroll scroll, Rectangle target, float topOffset = 0, float scrollSpeed = 2000)
    {
        var end = scroll.At with { Y = scroll.GetScrollVerticalPosition(target, topOffset) };
        scroll.World.Tweens.StopAll(scroll);
        return scroll.World.Tweens.To(scroll, static scroll => new(scroll.At, 0, 0), static (scroll, at) => scroll.At = new(at.X, at.Y), new(end, 0, 0),
            MathF.Abs(end.Y - scroll.At.Y) / scrollSpeed);
    }
}
