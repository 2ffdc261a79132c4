/*
 * Binds BootInitializer, so that the container can make it with its dependencies.
 */
namespace Kestrum.Infrastructure.Application;

public sealed class BootInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<BootInitializer>();
}
