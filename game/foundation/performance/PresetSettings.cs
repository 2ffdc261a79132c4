namespace Kestrum.Modules.AdaptivePerformance;

/// <summary>One level of quality, with the share of the window's pixels from side to side that it draws.</summary>
internal sealed record PresetSettings(int QualityLevel, float ScreenResolutionPercent)
{
    /// <summary>The game may go down to it by itself.</summary>
    public bool IsAutoChange { get; init; } = true;
}
