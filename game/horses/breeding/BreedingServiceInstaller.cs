/*
 * Registers the breeding config, the foal generator and the breeding service, which receives the
 * generator as a Lazy resolved on first use.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class BreedingServiceInstaller : IInstaller
{
    public required BreedingServiceConfig Config { get; init; }

    public void Install(Container container)
    {
        container.BindExisting(Config);
        container.Bind<FoalGenerator>();
        container.Bind<IBreedingService, BreedingService>().With(new Lazy<FoalGenerator>(container.Get<FoalGenerator>));
    }
}
