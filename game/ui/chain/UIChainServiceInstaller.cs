/*
 * Lets the container answer a request for IUIChainService with UIChainService.
 */
namespace Kestrum.Features.UIChain;

public sealed class UIChainServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IUIChainService, UIChainService>();
}
