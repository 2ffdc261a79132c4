/*
 * Binds the container of a scene's piles and marks it as starting.
 */
namespace GameModules.ResourceSpending;

public sealed class IncomeHoldersContainerInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IncomeHoldersContainer>().Starting();
}
