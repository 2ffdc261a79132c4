namespace Kestrum.Modules.PopUpMessages;

/// <summary>How many messages of a type are made beforehand.</summary>
public readonly record struct PopUpServicePoolData(MessageType MessageType, int PoolSize);
