using System.Diagnostics;

namespace FableroSpace;

/// <summary>
/// Counts the starts, waits for the configuration and takes the reports of the game. It belongs to the program: a restart of the
/// game finds it as it was. Frames reach it through the <see cref="FableroDriver"/> of each game.
/// </summary>
public sealed partial class FableroManager(
    Preferences preferences,
    Addresses addresses,
    FableroSettingsFile file,
    FableroRemoteConfig configuration,
    EventJournal journal)
    : IInitializable
{
    /// <summary>A computer has no id for advertisers.</summary>
    public const string DeviceIdfa = "00000000-0000-0000-0000-000000000000";

    private const string Version = "11-01-2023", StartCount = "fablero_game_start_count";

    private static readonly TimeSpan LongAbsence = TimeSpan.FromSeconds(120);

    private readonly Stopwatch _starting = new();
    private readonly List<Action> _waiting = [];
    private DateTime? _leftAt;
    private int _gameStartCount;
    private bool _isLoadTimeSent;

    /// <summary>How long the player waits for a fresh configuration.</summary>
    public TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(3);

    /// <summary>The game does not begin before, and reports that come before are dropped.</summary>
    public bool Initialized { get; private set; }

    /// <summary>Whether a report would go anywhere. Whoever has a text to build for one asks first.</summary>
    public bool IsReporting => Initialized && journal.IsOn;

    public RemoteGameConfig RemoteConfig => configuration.Game;

    public bool IsDebuggable => configuration.Debug;

    public string AppVersion => configuration.Version is { Length: > 0 } version ? version : FableroRemoteConfig.ApplicationVersion;

    private FableroSavedSettings Settings => file.Settings;

    public void Initialize()
    {
        if (_gameStartCount > 0) return;
        _starting.Start();
        _gameStartCount = int.TryParse(preferences[StartCount], out var count) && count is > 0 and < int.MaxValue ? count + 1 : 1;
        preferences[StartCount] = $"{_gameStartCount}";
        file.LoadSettings();
        configuration.BeginLoading(Settings.deviceId);
    }

    /// <summary>Now, or when the start is over.</summary>
    public void WhenInitialized(Action act)
    {
        if (Initialized) act();
        else _waiting.Add(act);
    }

    /// <summary>Once for each run of the program.</summary>
    public void LogGameLoadTime()
    {
        if (_isLoadTimeSent) return;
        _isLoadTimeSent = true;
        if (!IsReporting) return;
        using var program = Process.GetCurrentProcess();
#pragma warning disable RS0030 // a report is about the real machine
        var seconds = Math.Round((DateTime.Now - program.StartTime).TotalSeconds);
#pragma warning restore RS0030
        SendEvent("game_start", $$"""{"load_time": " {{seconds}}","session_nr": "{{_gameStartCount}}"}""");
    }

    /// <summary>Ends the start when the configuration has come or the patience is over, and takes note of one that comes later.</summary>
    /// <param name="isInStep">The frame stands still meanwhile. Without a window, thousands would pass.</param>
    internal void GoOnStarting(bool isInStep)
    {
        if (Initialized)
        {
            configuration.TakeLateVersion();
            return;
        }
        var left = Patience - _starting.Elapsed;
        if (isInStep && left > TimeSpan.Zero) configuration.Wait(left);
        if (configuration.TakeFresh() || isInStep || left <= TimeSpan.Zero) EndStart();
    }

    internal void OnLeft(DateTime now) => _leftAt = now;

    internal void OnReturned(DateTime now)
    {
        if (!(now - _leftAt >= LongAbsence)) return;
        journal.Init(addresses.GameId);
        SendEvent("app_start", "");
    }

    private void EndStart()
    {
        journal.Init(addresses.GameId);
        Initialized = true;
        _starting.Stop();
        SendEvent("app_start", $"{Version}; Load time: {_starting.ElapsedMilliseconds}ms");
        foreach (var act in _waiting) act();
        _waiting.Clear();
    }
}
