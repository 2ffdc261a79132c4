namespace Content.Interface;

/// <summary>The raised plate of a button, which is pressed by its lip, too. Its colour tints it: it flashes when a press does nothing.</summary>
public sealed class Face(Tone tone, float radius = Theme.Round) : Graphic, ICatch
{
    public Tone Tone { get; set; } = tone;

    /// <summary>Of its corners.</summary>
    public float Radius => radius;

    bool ICatch.Catches(Vector2 point)
    {
        var box = Object.Rectangle.Box;
        return (box with { Height = box.Height + Skin.LipOf(box) }).Contains(point);
    }

    protected override void Paint(Brush brush, Rect box)
    {
        var give = Object.Find<Give>();
        var tone = give is { IsGrey: true } ? Theme.Grey : Tone;
        brush.Raised(box, Color == Color.White ? tone : tone.Under(Color), MathF.Min(radius, box.Height / 2), give?.Push ?? 0);
    }
}
