/*
 * Binds ResourceSpendingService as what the container hands out for IResourceSpendingService.
 */
namespace GameModules.ResourceSpending;

public sealed class ResourceSpendingServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IResourceSpendingService, ResourceSpendingService>();
}
