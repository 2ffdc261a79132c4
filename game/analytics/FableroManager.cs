using System.Diagnostics;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace FableroSpace;

/// <summary>
/// Counts the starts, fetches the configuration and takes the reports of the game. It belongs to the program: a restart of
/// the game finds it as it was.
/// </summary>
public sealed class FableroManager(Host host, Log log, Preferences preferences, FableroRemoteConfig configuration, EventJournal journal) : IInitializable
{
    private const string Version = "11-01-2023", SettingsFile = "FableroSettings.json", StartCount = "fablero_game_start_count";

    internal static readonly JsonSerializerOptions Json = new()
    {
        IncludeFields = true, TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepWhatIsNotGiven } },
    };

    private readonly long _start = Environment.TickCount64;
    private FableroSavedSettings _settings = new();
    private bool _isLoadTimeSent;
    private volatile bool _isInitialized;

    /// <summary>The game does not begin before.</summary>
    public bool Initialized => _isInitialized;

    public RemoteGameConfig RemoteConfig => configuration.Game;

    public string AppVersion => configuration.Version is { Length: > 0 } version ? version : FableroRemoteConfig.ApplicationVersion;

    private string SettingsPath => Path.Combine(host.DataFolder, SettingsFile);

    public async void Initialize()
    {
        try
        {
            preferences[StartCount] = $"{(int.TryParse(preferences[StartCount], out var count) ? count + 1 : 1)}";
            LoadSettings();
            await configuration.Load().ConfigureAwait(false);
        }
        catch (Exception error) { log.Error("[Analytics]", error); }
        finally { _isInitialized = true; } // whatever went wrong, the player gets his game
        SendEvent("app_start", $"{Version}; Load time: {Environment.TickCount64 - _start}ms");
    }

    public void SendEvent(string eventName, string context, string placement = "") =>
        Send(eventName, _settings.level, _settings.stage, context, placement);

    public void LevelStart(int level, string context)
    {
        _settings.level = level;
        SaveSettings();
        Send("level_start", level, 0, context, "");
    }

    public void LevelComplete(int level, string context) => Send("level_complete", level, 0, context, "");

    /// <summary>Once for each run of the program.</summary>
    public void LogGameLoadTime()
    {
        if (_isLoadTimeSent) return;
        _isLoadTimeSent = true;
        using var program = Process.GetCurrentProcess();
        var seconds = Math.Round((DateTime.Now - program.StartTime).TotalSeconds);
        SendEvent("game_start", $$"""{"load_time": " {{seconds}}","session_nr": "{{preferences[StartCount]}}"}""");
    }

    /// <summary>A member that is null is as good as missing.</summary>
    private static void KeepWhatIsNotGiven(JsonTypeInfo type)
    {
        foreach (var member in type.Properties)
            if (member.Set is { } set) member.Set = (one, value) =>
            {
                if (value != null) set(one, value);
            };
    }

    private void Send(string eventName, int level, int stage, string context, string placement)
    {
        if (Initialized) journal.Write(eventName, new(level, stage, context, AppVersion, _settings.deviceId, placement));
    }

    private void LoadSettings()
    {
        try
        {
            if (File.Exists(SettingsPath)) _settings = JsonSerializer.Deserialize<FableroSavedSettings>(File.ReadAllText(SettingsPath), Json) ?? _settings;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            log.Warning($"[Analytics] New settings: {error.Message}");
        }
        if (_settings.deviceId == "") _settings.deviceId = Guid.NewGuid().ToString(); // made up here, tells nothing about the machine
        SaveSettings();
    }

    private void SaveSettings()
    {
        try { File.WriteAllText(SettingsPath, JsonSerializer.Serialize(_settings, Json)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Warning($"[Analytics] Settings are not kept: {error.Message}");
        }
    }
}
