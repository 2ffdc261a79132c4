/*
 * Binds ProgressController as what the container hands out for IProgressController.
 */
namespace GameModules.ResourceSpending;

public sealed class ProgressControllerInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IProgressController, ProgressController>();
}
