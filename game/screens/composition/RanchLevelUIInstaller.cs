/*
 * Binds the initialiser that composes the ranch's screens.
 */
namespace GameCore.UI;

public sealed class RanchLevelUIInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<ILevelUIInitializer, RanchLevelUIInitializer>();
}
