/*
 * Binds ITickService to TickService in the container it is given.
 */
namespace Kestrum.Modules.Core.TickService;

public sealed class TickServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<ITickService, TickService>().AtOnce();
}
