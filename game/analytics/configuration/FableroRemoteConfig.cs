/*
 * Holds the configuration the game runs with and renews it from a source. BeginLoading applies the
 * cached or shipped document when the source is remote, then starts Fetch. Fetch makes two
 * requests, the first for a URL and the second for the document there, and caches the text. Its
 * result waits in the task until TakeFresh applies all of it or TakeLateVersion takes just the
 * version. Either call uses the result up.
 */
using System.Text.Json;

namespace FableroSpace;

/// <summary>
/// Applies the configuration of the last start first, and then a fresh one, which the next start will find. That one is fetched
/// in the background, and changes nothing here until the main thread takes it.
/// </summary>
public sealed class FableroRemoteConfig(
    Host host,
    Log log,
    Addresses addresses,
    IConfigurationSource source,
    ShippedConfigurations shipped,
    FableroLocalization localization)
{
    public const string ApplicationVersion = "1.0";

    private Task<Fresh?>? _fetching;

    /// <summary>The document that was applied last.</summary>
    public FableroRemoteJSONConfig Document { get; private set; } = new();

    public RemoteGameConfig Game => Document.game_config;

    /// <summary>Replaces the version that is reported; only a fresh configuration sets it.</summary>
    public string Version { get; private set; } = "";

    public bool Debug { get; private set; }

    public bool IsGdprEnabled => Document.internals.gdpr_enabled;

    /// <summary>The player lives where he has to be asked.</summary>
    public bool IsGdprForEurope { get; private set; }

    public bool IsNotUserConsentSet => IsGdprEnabled && IsGdprForEurope;

    /// <summary>
    /// Names both the cache file and the shipped resource, to which ShippedConfigurations adds
    /// ".txt". Since the version is part of it, raising ApplicationVersion leaves older caches
    /// unread.
    /// </summary>
    private string DocumentName => $"GameConfig_{addresses.GameId}_{ApplicationVersion}";

    private string CachePath => Path.Combine(host.DataFolder, DocumentName);

    internal void BeginLoading(string deviceId)
    {
        // With a local source neither cache nor shipped text is read, and Fetch writes no cache,
        // so documents from a server stay out of such a run.
        if (source.IsRemote) LoadLocalGameConfig();
        _fetching = Fetch(BuildRemoteConfigUrl(deviceId));
    }

    /// <summary>
    /// Only blocks, for at most the given time. The result still has to be taken afterwards.
    /// </summary>
    internal void Wait(TimeSpan most) => _fetching?.Wait(most);

    /// <summary>True when the fetching is over, however it went.</summary>
    internal bool TakeFresh()
    {
        // False while the task runs, but also before BeginLoading and once the result has been
        // taken.
        if (!TryTake(out var fresh)) return false;
        // After a failed fetch the document applied earlier stays in force and Version is
        // unchanged.
        if (fresh == null) return true;
        Apply(fresh.Document);
        Version = fresh.Document.version;
        // Debug and the consent region come from the first answer here, whereas ApplyCached reads
        // them from the document itself.
        Debug = fresh.Response.debug;
        IsGdprForEurope = fresh.Response.gdpr;
        return true;
    }

    /// <summary>Prices do not change under a running game. The version would be lost, since the next start does not read it.</summary>
    internal void TakeLateVersion()
    {
        // The rest of the fresh document is dropped here. With a remote source Fetch has already
        // tried to cache it for the next start.
        if (TryTake(out var fresh) && fresh != null) Version = fresh.Document.version;
    }

    private bool TryTake(out Fresh? fresh)
    {
        fresh = null;
        if (_fetching is not { IsCompleted: true } done) return false;
        // Clearing the field makes each result available once. Reading Result cannot block,
        // because the task is known to be completed.
        _fetching = null;
        fresh = done.Result;
        return true;
    }

    private string BuildRemoteConfigUrl(string deviceId)
    {
#pragma warning disable RS0030 // nothing in the game hangs on this number
        var requestId = Random.Shared.Next(100_000_000, 900_000_000);
#pragma warning restore RS0030
        var query = $"request_id={requestId}&device_idfa={FableroManager.DeviceIdfa}&device_id={Uri.EscapeDataString(deviceId)}";
        return $"{addresses.ConfigurationHost}/configs/version/{addresses.GameId}/{Uri.EscapeDataString(ApplicationVersion)}?{query}";
    }

    private void LoadLocalGameConfig()
    {
        var text = ReadCache();
        // The shipped document serves only when the cache is missing, empty or unreadable. A
        // cached text that fails to parse is logged and does not fall back to it.
        if (text == "") text = shipped.Read(DocumentName);
        if (text == "") return;
        try { ApplyCached(ReportJson.Read<FableroRemoteJSONConfig>(text) ?? new()); }
        catch (Exception error) when (error is JsonException or FormatException) { log.Error($"LoadLocalGameConfig Resources exception: {error.Message}"); }
    }

    private string ReadCache()
    {
        try
        {
            if (File.Exists(CachePath)) return File.ReadAllText(CachePath);
            log.Info($"Local GameConfig for version {ApplicationVersion} not found");
        }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { log.Error($"LoadLocalGameConfig exception: {error.Message}"); }
        return "";
    }

    private void ApplyCached(FableroRemoteJSONConfig document)
    {
        Apply(document);
        Debug = document.debug;
        // A missing value keeps the current setting. Text other than true or false throws a
        // FormatException, which LoadLocalGameConfig logs; by then the document and Debug are
        // already applied.
        if (document.gdpr is { } gdpr) IsGdprForEurope = bool.Parse(gdpr);
    }

    private void Apply(FableroRemoteJSONConfig document)
    {
        Document = document;
        localization.Setup(document.localization);
    }

    private async Task<Fresh?> Fetch(string address)
    {
        // ConfigureAwait(false) lets the rest run off the main thread. Otherwise a main thread
        // blocked in Wait could hold up the very continuation it waits for.
        var first = await GetRemoteConfig("1st", address, useAuth: true).ConfigureAwait(false);
        // Invalid JSON and an answer with an empty url both end the fetch here, before a second
        // request.
        if (first == null || ReportJson.TryRead<RemoteConfigResponse>(first) is not { url.Length: > 0 } response)
        {
            log.Error("Problem with getting 1st remote config.");
            return null;
        }
        var second = await GetRemoteConfig("2nd", response.url, useAuth: false).ConfigureAwait(false);
        if (second == null || ReportJson.TryRead<FableroRemoteJSONConfig>(second) is not { } document)
        {
            log.Error($"Problem with getting 2nd remote config from URL: {HttpDoor.WithoutSecrets(response.url)}");
            return null;
        }
        // Runs after parsing has succeeded, so a broken answer does not replace a usable cache.
        // The raw text is stored, which preserves members that the classes do not know.
        if (source.IsRemote) EmbedConfig(second);
        return new(response, document);
    }

    private async Task<string?> GetRemoteConfig(string which, string address, bool useAuth)
    {
        var answer = await source.Get(address, useAuth).ConfigureAwait(false);
        if (answer.IsSuccess) return answer.Body;
        log.Error($"[REMOTECONFIG] {which} remote config error: Error while fetching remote config from {HttpDoor.WithoutSecrets(address)}: {answer.Error}");
        return null;
    }

    private void EmbedConfig(string text)
    {
        try { WholeFile.Write(CachePath, text); }
        catch (Exception error) when (WholeFile.IsOfDisk(error)) { log.Error($"Save exception: {error.Message}"); }
    }

    private sealed record Fresh(RemoteConfigResponse Response, FableroRemoteJSONConfig Document);
}
