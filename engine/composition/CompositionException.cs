namespace Engine;

public sealed class CompositionException(string message) : Exception(message);
