/*
 * Binds the initialiser that composes the forest's screens.
 */
namespace GameCore.UI;

public sealed class ForestLevelUIInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<ILevelUIInitializer, ForestLevelUIInitializer>();
}
