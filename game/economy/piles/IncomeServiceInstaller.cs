/*
 * Binds the income service to its interface for injection.
 */
namespace GameModules.ResourceSpending;

public sealed class IncomeServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IIncomeService, IncomeService>();
}
