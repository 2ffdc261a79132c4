namespace FableroSpace;

/// <summary>
/// Where reports end: nowhere, or in a file beside the player's records when a run asks for it. A line is a name, a record, and
/// for a ping its frame rates.
/// </summary>
public sealed class EventJournal(Host host, Log log) : IPublisherAnalytics
{
    private readonly string _path = Path.Combine(host.DataFolder, "events.txt");

    public bool IsOn => host.Outside.GetValueOrDefault("analytics") == "yes";

    /// <summary>A session begins: at the start, and after a long absence.</summary>
    public void Init(string gameId) => Write("session", new { game_id = gameId });

    public void SendEvent(string eventName, FableroSendEventJson report, string fps) => Write(eventName, report, fps);

    public void ProgressionStart(int levelNumber) => Write("publisher.progression_start", new { level = levelNumber });

    public void ProgressionComplete(int levelNumber) => Write("publisher.progression_complete", new { level = levelNumber });

    public void CustomEvent(string eventName, OrderedDictionary<string, object> eventValues)
    {
        if (IsOn) Write($"publisher.{eventName}", eventValues);
    }

    internal int Count(string name) => File.Exists(_path) ? File.ReadLines(_path).Count(line => line.StartsWith($"{name} ")) : 0;

    private void Write<T>(string name, T record, string rest = "")
    {
        if (!IsOn) return;
        try { File.AppendAllText(_path, $"{name} {ReportJson.Write(record)} {rest}".TrimEnd() + "\n"); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { log.Warning($"[Analytics] {name} is not noted: {error.Message}"); }
    }
}
