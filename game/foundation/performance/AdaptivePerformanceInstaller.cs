/*
 * Binds the service that fits quality to frame rate to its interface.
 */
namespace Kestrum.Modules.AdaptivePerformance;

public sealed class AdaptivePerformanceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IAdaptivePerformanceService, AdaptivePerformanceService>();
}
