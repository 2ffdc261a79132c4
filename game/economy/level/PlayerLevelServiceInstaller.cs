/*
 * Binds the level service to its interface and hands it the level table.
 */
namespace GameModules.LevelUpService;

public sealed class PlayerLevelServiceInstaller : IInstaller
{
    public required LevelUpData LevelUpData { get; init; }

    public void Install(Container container) => container.Bind<IPlayerLevelService, PlayerLevelService>().With(LevelUpData);
}
