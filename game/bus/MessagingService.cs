namespace Quenta.Messaging.Services;

/// <summary>The subscriptions that belong to the game as a whole.</summary>
public sealed class MessagingService : MessagingServiceBase;
