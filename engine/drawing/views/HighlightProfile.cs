namespace Engine;

/// <summary>How a thing lights up. Intensities run from 0 to 1, the speed is how much of them passes in a second.</summary>
public sealed record HighlightProfile
{
    public Color Outline { get; init; } = Color.Hex(0xFFB01C);
    public Color Overlay { get; init; } = Color.Hex(0xFFE9A0);
    public float OverlayIntensity { get; init; } = 0.2f;
    public float OverlayMinimum { get; init; }
    public float OverlaySpeed { get; init; } = 1;
    public Color Flash { get; init; } = Color.White.WithOpacity(0.75f);
    public float FlashSeconds { get; init; } = 0.18f;
}
