namespace Content.Interface;

/// <summary>The raised plate of a button. Its colour tints it: it flashes when a press does nothing.</summary>
public sealed class Face(Tone tone, float radius = Theme.Round) : Graphic
{
    public Tone Tone { get; set; } = tone;

    protected override void Paint(Brush brush, Rect box)
    {
        var give = Object.Find<Give>();
        var tone = give is { IsGrey: true } ? Theme.Grey : Tone;
        brush.Raised(box, Color == Color.White ? tone : tone.Under(Color), MathF.Min(radius, box.Height / 2), give?.Push ?? 0);
    }
}
