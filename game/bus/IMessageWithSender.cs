namespace Quenta.Messaging.Interfaces;

public interface IMessageWithSender
{
    object? Sender { get; }
}
