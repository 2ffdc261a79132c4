/*
 * Binds the icon service to its interface and hands it the required config.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class HorseIconServiceInstaller : IInstaller
{
    public required HorseIconServiceConfig Config { get; init; }

    public void Install(Container container) => container.Bind<IHorseIconService, HorseIconService>().With(Config);
}
