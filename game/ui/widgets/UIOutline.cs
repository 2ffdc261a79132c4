/// <summary>A band of even width around its object, with rounded corners.</summary>
public sealed class UIOutline : Graphic
{
    public float OutlineWidth { get; set; } = 100;
    public float CornerRadius { get; set; } = 50;
    public bool FillCenter { get; set; }

    protected override void Paint(Brush brush, Rect box)
    {
        var radius = Math.Min(CornerRadius, Math.Min(box.Width, box.Height) / 2) + OutlineWidth;
        if (FillCenter) brush.Panel(box.Grow(OutlineWidth), radius, Color);
        else brush.Ring(box.Grow(OutlineWidth), radius, OutlineWidth, Color, Color);
    }
}
