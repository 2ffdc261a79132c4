namespace Quenta.Messaging;

/// <summary>Notes for whoever looks for a lost message.</summary>
internal sealed class MessagingDiagnostics(Log log)
{
    public void Log(string message) => log.Info($"[MessagingDiag] {message}");
}
