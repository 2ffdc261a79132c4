/*
 * Binds the rarity service to its interface and hands it the config.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class RarityServiceInstaller : IInstaller
{
    public required RarityServiceConfig Config { get; init; }

    public void Install(Container container) => container.Bind<IRarityService, RarityService>().With(Config);
}
