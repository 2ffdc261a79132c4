namespace Quenta.Messaging.Interfaces;

/// <summary>A message that carries something from somebody.</summary>
public interface IMessage : IMessageWithSender
{
    object? Payload { get; }
}

public interface IMessage<out T> : IMessage
{
    new T Payload { get; }
}
