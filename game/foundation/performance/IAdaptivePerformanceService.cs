namespace Kestrum.Modules.AdaptivePerformance;

public interface IAdaptivePerformanceService
{
    /// <summary>Told the new level.</summary>
    event Action<int>? OnQualityChangeEvent;

    void Initialize();

    /// <summary>Leaves the sharpness to somebody else until the game begins anew.</summary>
    void DisableAutoSettings();
}
