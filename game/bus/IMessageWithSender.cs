/*
 * Exposes a message's sender, which the awaiters compare by reference.
 */
namespace Quenta.Messaging.Interfaces;

internal interface IMessageWithSender
{
    object? Sender { get; }
}
