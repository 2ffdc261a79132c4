/*
 * Registers the config instance and binds the offline income service, whose constructor asks for
 * it.
 */
namespace GameCore.Gameplay.Currency;

public sealed class OfflineIncomeServiceInstaller : IInstaller
{
    public required OfflineIncomeConfig Config { get; init; }

    public void Install(Container container)
    {
        container.BindExisting(Config);
        container.Bind<IOfflineIncomeService, OfflineIncomeService>();
    }
}
