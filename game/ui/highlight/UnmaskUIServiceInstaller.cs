/*
 * Binds the unmask service and hands its constructor the configuration.
 */
namespace Kestrum.Features.Unmask;

public sealed class UnmaskUIServiceInstaller(UnmaskServiceConfig config) : IInstaller
{
    public void Install(Container container) => container.Bind<IUnmaskUIService, UnmaskUIService>().With(config);
}
