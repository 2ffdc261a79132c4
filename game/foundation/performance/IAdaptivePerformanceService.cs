namespace Kestrum.Modules.AdaptivePerformance;

internal interface IAdaptivePerformanceService
{
    /// <summary>Told the new level.</summary>
    event Action<int>? OnQualityChangeEvent;

    void Initialize();

    /// <summary>Leaves the sharpness to somebody else until the game begins anew.</summary>
    void DisableAutoSettings();
}
