namespace Quenta.Messaging.Installers;

/// <summary>Gives a scene a client of its own, so that its subscriptions end with it.</summary>
public sealed class LocalMessagingClientInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IMessagingClient, LocalMessagingClient>();
}
