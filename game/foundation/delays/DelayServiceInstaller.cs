/*
 * Binds the delay service to its interface in the container.
 */
namespace Kestrum.Modules.Delays;

public sealed class DelayServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IDelayService, DelayService>();
}
