/*
 * Binds the scene loader, the levels service and the application state machine, and hands the
 * service its configuration.
 */
namespace Kestrum.Modules.Levels;

public sealed class LevelsInstaller : IInstaller
{
    public required LevelsConfiguration LevelsConfiguration { get; init; }

    public void Install(Container container)
    {
        container.Bind<SceneLoader>();
        container.Bind<ILevelsService, LevelsService>().With(LevelsConfiguration);
        container.Bind<ApplicationStateMachine>();
    }
}
