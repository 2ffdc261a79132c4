/*
 * Binds StableMarket as the market service and supplies the config its constructor takes.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class StableMarketServiceInstaller : IInstaller
{
    public required StableMarketConfig Config { get; init; }

    public void Install(Container container) => container.Bind<IStableMarketService, StableMarket>().With(Config);
}
