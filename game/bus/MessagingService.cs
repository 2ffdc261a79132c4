namespace Quenta.Messaging.Services;

/// <summary>The subscriptions that belong to the game as a whole.</summary>
internal sealed class MessagingService : MessagingServiceBase;
