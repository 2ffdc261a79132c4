using System.Text.Json;

namespace FableroSpace;

/// <summary>Where reports end: nowhere, or in a file beside the player's records when a run asks for it.</summary>
public sealed class EventJournal(Host host, Log log)
{
    private const string Asked = "yes";

    private readonly string _path = Path.Combine(host.DataFolder, "events.txt");

    public void Write(string eventName, FableroSendEventJson report)
    {
        if (host.Outside.GetValueOrDefault("analytics") != Asked) return;
        try { File.AppendAllText(_path, $"{eventName} {JsonSerializer.Serialize(report, FableroManager.Json)}\n"); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Warning($"[Analytics] {eventName} is not noted: {error.Message}");
        }
    }
}
