namespace Kestrum.Modules.Saves;

/// <summary>A preset that cannot be used. The message is one sentence for whoever chose it.</summary>
public sealed class BadPresetException(string message, Exception? cause = null) : IOException(message, cause);
