namespace Kestrum.Modules.AdaptivePerformance;

public interface IAdaptivePerformanceService
{
    /// <summary>Told the new level.</summary>
    event Action<int>? OnQualityChangeEvent;

    void Initialize();
}
