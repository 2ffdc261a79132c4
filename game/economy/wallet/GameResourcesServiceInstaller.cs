/*
 * Registers the given config as it is and the wallet by its interface, both of which
 * ResourcesUnderWay takes in its constructor.
 */
namespace GameModules.GameResources;

public sealed class GameResourcesServiceInstaller : IInstaller
{
    public required GameResourcesConfig ResourceConfig { get; init; }

    public void Install(Container container)
    {
        container.BindExisting(ResourceConfig);
        container.Bind<IGameResourcesService, GameResourcesService>();
        container.Bind<ResourcesUnderWay>();
    }
}
