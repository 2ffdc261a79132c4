/*
 * Binds the growing service to its interface and passes Config to its constructor.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class GrowingServiceInstaller : IInstaller
{
    public required GrowingServiceConfig Config { get; init; }

    public void Install(Container container) => container.Bind<IGrowingService, GrowingService>().With(Config);
}
