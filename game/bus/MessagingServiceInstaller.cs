/*
 * Binds the coordinator, the game-wide client that publishes through it, and two awaiters that
 * take their IMessagingClient from the container.
 */
namespace Quenta.Messaging.Installers;

public sealed class MessagingServiceInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<MessagingCoordinator>();
        container.Bind<IMessagingClient, GlobalMessagingClient>();
        container.Bind<IThreadBlockMessageAwaiter, ThreadBlockMessageAwaiter>();
        container.Bind<IWaitUntilMessageAwaiter, WaitUntilMessageAwaiter>();
    }
}
