namespace Quenta.Messaging.Interfaces;

/// <summary>A message that carries something from somebody.</summary>
internal interface IMessage : IMessageWithSender
{
    object? Payload { get; }
}

internal interface IMessage<out T> : IMessage
{
    new T Payload { get; }
}
