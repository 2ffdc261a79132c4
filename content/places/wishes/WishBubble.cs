/*
 * Hangs a round bubble with an icon over a place and returns the progress bar that holds its
 * content and image, through which callers show or hide it. Add builds the canvas, and Paint draws
 * the bubble's shape.
 */
using Content.Interface;
using Content.Templates;
using static Engine.Tree;

namespace Content.Places;

/// <summary>What a guest thinks of, large enough to be read from afar, in the colour of his spot.</summary>
internal static class WishBubble
{
    private const float UnitsInMetres = 0.0095f, Size = 128, Rim = 11, Drop = 26, Droplet = 14;

    public static InteractionProgressBarWUI Add(SceneObject place, Vector3 at, Sprite icon, Color color)
    {
        var bubble = place.AddChild("Wish", at);
        var content = bubble.AddChild("Content");
        var canvas = Floating.At(content, "Canvas", default, UnitsInMetres);
        canvas.Get<KeepsOffHud>().IsAllOrNothing = true;
        var picture = Picture(icon, Size * 0.64f);
        var plate = Box(picture).Size(Size, Size).On((brush, box) => Paint(brush, box, color));
        canvas.Add(Box(plate).With(new ShyPlate { TooNear = 0, Weight = PlateWeight.Wish }, new KeepsInSight { StaysOverSpot = true }));
        return bubble.Add(new InteractionProgressBarWUI { Content = content, Icon = picture.Find<Image>() });
    }

    private static void Paint(Brush brush, Rect box, Color color)
    {
        var low = new Vector2(box.X + box.Width / 2, box.Bottom);
        // Measured from the bubble's lower edge, the drop reaches from 3 above to 23 below, the
        // droplet from 31 to 45 below. Painted first, so that the bubble covers the drop's top.
        foreach (var (size, down) in (ReadOnlySpan<(float, float)>)[(Droplet, Drop + 12), (Drop, 10)])
            brush.Panel(Rect.Around(low + new Vector2(0, down), size, size), size / 2, color);
        brush.Plate(box, Size / 2);
        brush.Panel(box, Size / 2, color);
        // Less 11 on each side, 128 becomes 106 with radius 53: still a circle, leaving the colour
        // as a rim.
        brush.Panel(box.Grow(-Rim), Size / 2 - Rim, Theme.Paper, Theme.PaperLow);
    }
}
