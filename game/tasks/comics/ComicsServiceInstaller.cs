/*
 * Binds ComicsService to its interface, by which others ask for it.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class ComicsServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IComicsService, ComicsService>();
}
