/// <summary>
/// Checks how FableroManager begins with a good, broken or missing configuration, with no network
/// involved. Start builds the objects by hand around a Source with two prepared answers, the first
/// naming the address of the second, and calls Initialize. Two Starts in one test share the
/// temporary folder, so the later can fall back on what the earlier saved. The field _configuration
/// belongs to the latest Start.
/// </summary>
public sealed class StartReportTests : IDisposable
{
    private const string First = """{"url":"config"}""";

    private readonly string _data = Directory.CreateTempSubdirectory("reports-").FullName;

    private readonly FableroLocalization _localization = new() { CurrentLanguage = FableroLanguages.German };

    private FableroRemoteConfig? _configuration;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// The last two rows get as far as the document: one text is not JSON, the other is valid but
    /// has a null game_config.
    /// </summary>
    [Theory]
    [InlineData(null, null)] // nobody answers
    [InlineData("{}", null)] // an answer that says nothing
    [InlineData(First, "no document")]
    [InlineData(First, """{"game_config":null}""")]
    public void Whatever_the_configuration_is_like_the_game_begins(string? first, string? second)
    {
        var analytics = Start(first, second, out _);
        Assert.True(analytics.Initialized);
        Assert.Empty(analytics.RemoteConfig);
        Assert.Equal(FableroRemoteConfig.ApplicationVersion, analytics.AppVersion);
    }

    [Fact]
    public void The_last_configuration_serves_while_there_is_no_new_one()
    {
        var analytics = Start(First, """{"game_config":{"pack":"cheap"},"version":"1.7"}""", out _);
        Assert.Equal(("cheap", "1.7"), (analytics.RemoteConfig["pack"], analytics.AppVersion));
        analytics = Start(null, null, out var errors);
        // Only the pack comes from the copy; the version falls back to the program's own. The
        // missing answer counts as one error, and using the copy adds none.
        Assert.Equal(("cheap", FableroRemoteConfig.ApplicationVersion), (analytics.RemoteConfig["pack"], analytics.AppVersion));
        Assert.Equal(1, errors);
    }

    [Fact]
    public void What_concerns_others_is_kept_and_never_missing()
    {
        Start(
            First,
            """
            {"game_settings":{"some_token":"abc"},"ad_config":null,
             "ad_internals":{"banner_id":null,"rewarded_id":"r1"},"ads_placements":[{"type":"video"}]}
            """,
            out _);
        var document = _configuration!.Document;
        Assert.Equal("abc", $"{document.game_settings.others["some_token"]}");
        Assert.Equal(("", "r1", 0), (document.ad_internals.banner_id, document.ad_internals.rewarded_id, document.ad_config.after_start));
        Assert.Equal(("video", ""), (document.ads_placements[0].type, document.ads_placements[0].placement));
    }

    [Fact]
    public void Texts_come_in_the_language_of_the_player_or_in_English()
    {
        // The current language is German, so oats, which has only English, shows the fallback. The
        // {2} without an argument stays.
        Start(First, """{"localization":[{"code":"hay","en":"{1} bales","de":"{1} Ballen\\nfür {2}"},{"code":"oats","en":"Oats"}]}""", out _);
        Assert.Equal("7 Ballen\nfür {2}", _localization.GetLocalizedText("hay", "7"));
        Assert.Equal(("Oats", "NOT FOUND[moon]"), (_localization.GetLocalizedText("oats"), _localization.GetLocalizedText("moon")));
    }

    private FableroManager Start(string? first, string? second, out int errors)
    {
        var log = new Log();
        var host = new Host { DataFolder = _data };
        _configuration = new(host, log, new Source(first, second), _localization);
        var analytics = new FableroManager(host, log, new Preferences(null, log), _configuration, new EventJournal(host, log));
        // Source returns finished tasks, so the outcome is read right after Initialize without
        // waiting.
        analytics.Initialize();
        errors = log.Errors;
        return analytics;
    }

    private sealed class Source(string? first, string? second) : IConfigurationSource
    {
        /// <summary>
        /// Null stands for a request that fails. The failure lies in the task and shows when that
        /// is awaited, not at the call.
        /// </summary>
        public Task<string> Get(string address) =>
            (address == "config" ? second : first) is { } text ? Task.FromResult(text) : Task.FromException<string>(new IOException("nobody answers"));
    }
}
