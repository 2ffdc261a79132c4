namespace Quenta.Messaging.Interfaces;

/// <summary>Who hears a message.</summary>
public enum MessagingRoute
{
    OnlySender,
    SenderAndGlobal,
    SenderAndAllLocals,
}
