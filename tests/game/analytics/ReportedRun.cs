/*
 * Starts the analytics without the rest of the program and lets tests read what it reported. The
 * process container holds what lives as long as the program; Begin puts a game container with a
 * World below it, and Restart replaces only that part. The constructor installs, calls
 * beforeStart, starts the process and then calls Begin, after which Play steps frames and Reports
 * reads the journal file.
 */
using System.Collections.Concurrent;
using System.Text.Json.Nodes;

/// <summary>One run of the program, of which only the reports are there. Its journal is on.</summary>
internal sealed class ReportedRun : IDisposable
{
    private readonly Container _process = new("process");
    /// <summary>
    /// Errors are also logged from other threads, hence a concurrent queue.
    /// </summary>
    private readonly ConcurrentQueue<string> _logged = new();
    private readonly string _journal;

    public ReportedRun(string data, Addresses? addresses = null, Action<ReportedRun>? beforeStart = null)
    {
        _journal = Path.Combine(data, "events.txt");
        // Only the journal is cleared; settings and saved copies in the folder stay for this run
        // to find.
        File.Delete(_journal);
        Log.Written += (level, text) => _logged.Enqueue($"{level} {text}");
        Host = new() { DataFolder = data, Outside = { ["analytics"] = "yes" } };
        _process.BindExisting(Log);
        _process.BindExisting(Host);
        _process.BindExisting(new Preferences(Path.Combine(data, "preferences.json"), Log));
        new AnalyticsInstaller(addresses ?? new(), new(typeof(ReportedRun).Assembly)).Install(_process);
        Manager.Patience = TimeSpan.FromMinutes(1); // however slow this machine is
        // World is still null here, so Get answers from the process container.
        beforeStart?.Invoke(this);
        _process.Start();
        var clock = new Clock();
        clock.StartAt(new DateTime(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc));
        Begin(clock);
    }

    public Log Log { get; } = new();
    public Host Host { get; }
    public World World { get; private set; }

    public FableroManager Manager => _process.Get<FableroManager>();

    public string Logged => string.Join('\n', _logged);

    public string[] Journal => File.Exists(_journal) ? File.ReadAllLines(_journal) : [];

    public T Get<T>() where T : class => (World?.Container ?? _process).Get<T>();

    /// <summary>The records of one name, in their order.</summary>
    public JsonObject[] Reports(string name) =>
        [.. Journal.Where(line => line.StartsWith(name + " ")).Select(line => JsonNode.Parse(line[name.Length..(line.LastIndexOf('}') + 1)])!.AsObject())];

    public string[] Contexts(string name) => [.. Reports(name).Select(report => $"{report["context"]}")];

    /// <summary>Eighths of a second add up without error.</summary>
    public void Play(double seconds)
    {
        // 5.5 seconds make 44 frames; a remainder counts as one whole frame.
        for (var frames = seconds * 8; frames > 0; frames--) World.Step(1 / 8f);
    }

    public void Restart()
    {
        // The next clock is taken from the old world before that is disposed.
        var clock = World.Clock.Next();
        World.Dispose();
        Begin(clock);
    }

    public void Dispose()
    {
        World.Dispose();
        _process.Dispose();
    }

    [MemberNotNull(nameof(World))]
    private void Begin(Clock clock)
    {
        var game = _process.Child("game");
        World = new(game, Log, clock) { Scenes = { IsInStep = true } };
        game.Bind<Outside>();
        game.Bind<INetwork, LocalNetwork>();
        new ReportsInstaller().Install(game);
        game.Start();
    }
}
