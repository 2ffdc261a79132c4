using System.Text.Json;

namespace FableroSpace;

/// <summary>Applies the configuration of the last start first, and then a fresh one, which the next start will find.</summary>
public sealed class FableroRemoteConfig(Host host, Log log, IConfigurationSource source, FableroLocalization localization)
{
    public const string ApplicationVersion = "1.0";

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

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

    private string CachePath => Path.Combine(host.DataFolder, $"GameConfig_{ApplicationVersion}");

    public async Task Load()
    {
        try
        {
            if (File.Exists(CachePath)) Apply(File.ReadAllText(CachePath));
        }
        catch (Exception error) { log.Error($"[RemoteConfig] The last configuration cannot be used: {error.Message}"); }
        try
        {
            var response = Read<RemoteConfigResponse>(await Ask($"configs/version/{ApplicationVersion}").ConfigureAwait(false));
            var text = await Ask(response.url ?? throw new JsonException("no address")).ConfigureAwait(false);
            Version = Apply(text).version;
            (Debug, IsGdprForEurope) = (response.debug, response.gdpr);
            File.WriteAllText(CachePath, text);
        }
        catch (Exception error) { log.Error($"[RemoteConfig] There is no fresh configuration: {error.Message}"); }
    }

    private static T Read<T>(string text) => JsonSerializer.Deserialize<T>(text, FableroManager.Json) ?? throw new JsonException("It is empty.");

    private Task<string> Ask(string address) => source.Get(address).WaitAsync(Patience);

    private FableroRemoteJSONConfig Apply(string text)
    {
        var document = Read<FableroRemoteJSONConfig>(text);
        localization.Setup(document.localization);
        (Document, Debug) = (document, document.debug);
        if (document.gdpr is { } gdpr) IsGdprForEurope = bool.Parse(gdpr);
        return document;
    }
}
