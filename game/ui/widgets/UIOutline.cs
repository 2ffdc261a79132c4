/// <summary>A band of even width around its object, with round corners, plain or with a picture laid along it.</summary>
public sealed class UIOutline : Graphic
{
    private float _mappingBias = 0.5f;

    public Sprite? Texture { get; set; }
    public float OutlineWidth { get; set; } = 100;
    public float CornerRadius { get; set; } = 50;

    /// <summary>Where across the band the picture's length is measured: 0 at the object's edge, 1 at the outer rim.</summary>
    public float MappingBias
    {
        get => _mappingBias;
        set => _mappingBias = Math.Clamp(value, 0, 1);
    }

    public bool FillCenter { get; set; }

    protected override void Paint(Brush brush, Rect box)
    {
        var radius = Math.Min(CornerRadius, Math.Min(box.Width, box.Height) / 2);
        if (FillCenter) brush.Panel(box, radius, Color);
        if (Texture is { } picture) brush.Band(picture, box, radius, OutlineWidth, MappingBias, Color);
        else brush.Ring(box.Grow(OutlineWidth), radius + OutlineWidth, OutlineWidth, Color, Color);
    }
}
