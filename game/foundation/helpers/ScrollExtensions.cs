/// <summary>Brings an entry of a list to the top of its window.</summary>
internal static class ScrollExtensions
{
    /// <summary>Where the list has to be, so that there is still so much room above the entry.</summary>
    public static Vector2 GetScrollVerticalAnchoredPosition(this Scroll scroll, Rectangle target, float topOffset = 0)
    {
        var window = scroll.Object.Find<Rectangle>()!;
        window.Rebuild();
        var below = (target.OnWindow.Y - window.OnWindow.Y) / scroll.Object.FindAbove<Canvas>()!.Scale;
        return scroll.At + new Vector2(0, below - topOffset);
    }

    public static void ScrollVerticalImmediately(this Scroll scroll, Rectangle target, float topOffset = 0) =>
        scroll.At = scroll.GetScrollVerticalAnchoredPosition(target, topOffset);

    /// <summary>The speed is in units a second.</summary>
    public static Tween ScrollVertical(this Scroll scroll, Rectangle target, float topOffset = 0, float scrollSpeed = 2000)
    {
        var end = scroll.GetScrollVerticalAnchoredPosition(target, topOffset);
        scroll.World.Tweens.StopAll(scroll);
        return scroll.World.Tweens.To(scroll, static scroll => new(scroll.At, 0, 0), static (scroll, at) => scroll.At = new(at.X, at.Y), new(end, 0, 0),
            MathF.Abs(end.Y - scroll.At.Y) / scrollSpeed);
    }
}
