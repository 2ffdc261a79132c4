/*
 * Binds the experience service with its config, which has default values unless one is given.
 */
namespace GameCore.Gameplay.Breeding;

public sealed class ExperienceServiceInstaller : IInstaller
{
    public ExperienceServiceConfig Config { get; init; } = new();

    public void Install(Container container) => container.Bind<IExperienceService, ExperienceService>().With(Config);
}
