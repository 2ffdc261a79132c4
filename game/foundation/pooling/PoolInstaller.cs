namespace Pooling;

public sealed class PoolInstaller : IInstaller
{
    public PoolConfiguration[] PoolConfigs { get; init; } = [];

    public void Install(Container container) => container.Bind<IPoolService, PoolService>().With([PoolConfigs]);
}
