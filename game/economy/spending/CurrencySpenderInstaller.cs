/*
 * Binds the paying service and hands it the presets and spawn cooldown set here.
 */
namespace GameModules.ResourceSpending;

public sealed class CurrencySpenderInstaller : IInstaller
{
    public required CurrencySpenderData CurrencySpenderData { get; init; }

    public void Install(Container container) => container.Bind<ICurrencySpenderService, CurrencySpenderService>().With(CurrencySpenderData);
}
