/*
 * Binds an existing start UI into the container.
 */
namespace Kestrum.UI;

internal sealed class StartUIInstaller(StartUI startUI) : IInstaller
{
    public void Install(Container container) => container.BindExisting(startUI);
}
