using Content.Interface;
using Content.Templates;
using static Engine.Tree;

namespace Content.Places;

/// <summary>A round plate with a picture over a place that waits for somebody. Its rim fills up with the work.</summary>
public static class WorkBar
{
    private const float UnitsInMetres = 0.009f, Size = 96, Rim = 9;

    /// <param name="place">Where it hangs.</param>
    /// <param name="icon">What is needed.</param>
    /// <param name="spots">As seen from the place; the same plate hovers over each.</param>
    public static InteractionProgressBarWUI Add(SceneObject place, Sprite? icon, params ReadOnlySpan<Vector3> spots)
    {
        var middle = Vector3.Zero;
        foreach (var spot in spots) middle += spot / spots.Length;
        var bar = place.AddChild("Bar", middle);
        var content = bar.AddChild("Content");
        var rim = new Image { IsPlain = true, FillWay = FillWay.Around, Color = Theme.Green.Top, Radius = Size / 2, Fill = 0 };
        foreach (var spot in spots)
        {
            var canvas = Floating.At(content, "Canvas", spot - middle, UnitsInMetres);
            var plate = Box().Size(Size, Size).On(static (brush, box) => brush.Plate(box, Size / 2));
            if (rim.Object == null) plate.Add(Box().Size(Size, Size).With(rim));
            plate.Add(Box().Size(Size - 2 * Rim, Size - 2 * Rim).On(static (brush, box) => brush.Hole(box, box.Height / 2)));
            if (icon != null) plate.Add(Picture(icon, Size * 0.62f));
            canvas.Get<KeepsOffHud>().IsAllOrNothing = true;
            canvas.Add(Box(plate).With(new ShyPlate { TooNear = 0, Weight = PlateWeight.Work }, new KeepsInSight(), new Readable()));
        }
        return bar.Add(new InteractionProgressBarWUI { Content = content, FillBar = rim });
    }
}
