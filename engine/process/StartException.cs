namespace Engine;

/// <summary>The program cannot go on. The message is one sentence for the player that says what to do; nothing else is shown.</summary>
public sealed class StartException(string message, Exception? cause = null) : Exception(message, cause);
