namespace Content.Interface;

/// <summary>The raised plate of a button, with a badge in its corner if it calls.</summary>
public sealed class Face(Tone tone, float radius = Theme.Round) : Graphic
{
    public Tone Tone { get; set; } = tone;

    protected override void Paint(Brush brush, Rect box)
    {
        var give = Object.Find<Give>();
        brush.Raised(box, give is { IsGrey: true } ? Theme.Grey : Tone, MathF.Min(radius, box.Height / 2), give?.Push ?? 0);
    }
}
