namespace Quenta.Messaging;

/// <summary>An envelope for what has no message type of its own.</summary>
internal sealed record Message<T>(object? Sender, T Payload) : IMessage<T>
{
    object? IMessage.Payload => Payload;
}
