namespace Kestrum.Modules.AdaptivePerformance;

/// <summary>One of the engine's levels of quality, from 0 up.</summary>
internal sealed record PresetSettings(int QualityLevel)
{
    /// <summary>The share of the window's pixels from side to side that is drawn.</summary>
    public float ScreenResolutionPercent => Quality.Levels[QualityLevel].Sharpness;

    /// <summary>The game may go down to it by itself.</summary>
    public bool IsAutoChange { get; init; } = true;
}
