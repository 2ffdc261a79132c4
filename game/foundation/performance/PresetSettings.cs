namespace Kestrum.Modules.AdaptivePerformance;

/// <summary>One of the engine's levels of quality, from 0 up: how finely the world is drawn, and with how many pixels.</summary>
internal sealed record PresetSettings(int QualityLevel)
{
    /// <summary>The game may go down to it by itself.</summary>
    public bool IsAutoChange { get; init; } = true;
}
