/*
 * Binds IStableService to StableService and hands the icon settings to that binding.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class StableServiceInstaller : IInstaller
{
    public HorseStateIconsConfig Icons { get; init; } = new();

    public void Install(Container container) => container.Bind<IStableService, StableService>().With(Icons);
}
