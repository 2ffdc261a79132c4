namespace Engine;

/// <summary>There can be no window. The message is meant for the player.</summary>
public sealed class WindowException(string message) : Exception(message);
