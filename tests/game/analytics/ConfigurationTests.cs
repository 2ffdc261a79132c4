/// <summary>
/// Runs the analytics against a loopback web server to check how the remote configuration is
/// fetched, kept and used. A start asks "/configs" for an address and then fetches "/document" from
/// there, so a test sets the second answer before it calls Start. The runs of one test share the
/// folder _data, which is how a later start finds what an earlier one saved. Xunit makes a new
/// object for each test, so neither folder nor server carries over.
/// </summary>
public sealed class ConfigurationTests : IDisposable
{
    private const string Token = "made-up-token", Cheap = """{"game_config":{"pack":"cheap"},"version":"1.7"}""";

    private readonly Scratch _data = new();
    private readonly Loopback _server = new();

    /// <summary>
    /// The word "hidden" in the address is a marker: a later test looks for it in the log, to prove
    /// that the address is not written there with its query.
    /// </summary>
    public ConfigurationTests() => _server.Answer("/configs", $$"""{"url":"{{_server.Address}}/document?key=hidden","gdpr":true}""");

    public void Dispose()
    {
        _server.Dispose();
        _data.Dispose();
    }

    [Fact]
    public void It_comes_in_two_requests_of_which_only_the_first_has_the_token()
    {
        _server.Answer("/document", Cheap);
        using var run = Start();
        Assert.Equal(("cheap", "1.7"), (run.Manager.RemoteConfig["pack"], run.Manager.AppVersion));
        Assert.True(run.Get<FableroRemoteConfig>().IsGdprForEurope);
        var (first, second) = (_server.Requests[0], _server.Requests[1]);
        Assert.Matches($@"^/configs/version/ranch7/1\.0\?request_id=\d{{9}}&device_idfa=[0-]{{36}}&device_id={DeviceId(run)}$", first.Url);
        Assert.Equal($"Bearer {Token}", first.Headers["Authorization"]);
        Assert.DoesNotContain("Authorization", second.Headers.Keys);
        Assert.Equal(Cheap, File.ReadAllText(_data["GameConfig_ranch7_1.0"]));
        Assert.DoesNotContain(Token, string.Concat(run.Journal));
    }

    [Theory]
    [InlineData("/configs", 500, "", "1st remote config error")]
    [InlineData("/configs", 200, "rubbish", "Problem with getting 1st")]
    [InlineData("/configs", 200, "{}", "Problem with getting 1st")]
    [InlineData("/configs", 200, """{"url":"file:///etc/passwd"}""", "Only https")]
    [InlineData("/configs", 200, """{"url":"http://ranch.invalid/document"}""", "Only https")]
    [InlineData("/document", 404, "", "2nd remote config error")]
    [InlineData("/document", 200, "[1, 2", "Problem with getting 2nd")]
    [InlineData("/document", 200, "null", "Problem with getting 2nd")]
    public void Whatever_the_server_says_the_game_begins_on_the_last_configuration(string path, int status, string body, string complaint)
    {
        _server.Answer("/document", Cheap);
        // This start leaves a good copy behind. Only then is one of the two answers spoiled, so
        // the "cheap" below comes from the copy.
        Start().Dispose();
        _server.Answer(path, body, status);
        using var run = Start();
        Assert.True(run.Manager.Initialized);
        // The copy gives back the pack but not its version: without a fresh document the program's
        // own version stands, not "1.7".
        Assert.Equal(("cheap", FableroRemoteConfig.ApplicationVersion), (run.Manager.RemoteConfig["pack"], run.Manager.AppVersion));
        Assert.Contains(complaint, run.Logged);
        Assert.All([Token, DeviceId(run), "hidden"], secret => Assert.DoesNotContain(secret, run.Logged));
    }

    [Fact]
    public void A_shipped_configuration_serves_until_the_server_has_answered_once()
    {
        foreach (var (status, pack) in ((int, string)[])[(500, "shipped"), (200, "cheap"), (500, "cheap")])
        {
            // The body is Cheap even with status 500, so "shipped" in the first round also shows
            // that the body of a failed answer is ignored. In the third round the copy saved in
            // the second outranks the shipped configuration.
            _server.Answer("/document", Cheap, status);
            using var run = new ReportedRun(_data.Path, new() { GameId = "shipped", Token = Token, ConfigurationHost = _server.Address });
            Assert.Equal(pack, run.Manager.RemoteConfig["pack"]);
        }
    }

    [Fact]
    public void A_slow_server_is_not_waited_for_and_what_it_says_serves_the_next_start()
    {
        var answer = _server.Hesitate("/document");
        // The callback runs after ReportedRun has set its own patience of a minute, so the 50
        // milliseconds win.
        using (var run = Start(run => run.Manager.Patience = TimeSpan.FromMilliseconds(50)))
        {
            Assert.Single(run.Reports("app_start"));
            answer(Cheap);
            run.Get<FableroRemoteConfig>().Wait(TimeSpan.FromMinutes(1));
            // The late answer changes the version of the running game, but its game_config waits
            // for the next start.
            run.Play(1);
            Assert.Equal("1.7", run.Manager.AppVersion);
            Assert.Empty(run.Manager.RemoteConfig);
        }
        new ReportedRun(_data.Path, new() { GameId = "ranch7" }).Dispose(); // a start without an address leaves the copy alone
        // With the server gone, "cheap" can only come from the copy. The test's Dispose closes the
        // server once more, so Loopback has to bear that.
        _server.Dispose();
        using var next = Start();
        Assert.Equal("cheap", next.Manager.RemoteConfig["pack"]);
    }

    [Fact]
    public void What_concerns_others_is_kept_and_never_missing()
    {
        // A section or member that is null or absent reads as an empty one: banner_id becomes ""
        // and after_start 0. A member without a place of its own, such as some_token, ends up in
        // others.
        _server.Answer("/document", """
            {"game_config":null,"game_settings":{"some_token":"abc"},"ad_config":null,
             "ad_internals":{"banner_id":null,"rewarded_id":"r1"},"ads_placements":[{"type":"video"}]}
            """);
        using var run = Start();
        var document = run.Get<FableroRemoteConfig>().Document;
        Assert.Empty(document.game_config);
        Assert.Equal("abc", $"{document.game_settings.others["some_token"]}");
        Assert.Equal(("", "r1", 0), (document.ad_internals.banner_id, document.ad_internals.rewarded_id, document.ad_config.after_start));
        Assert.Equal(("video", ""), (document.ads_placements[0].type, document.ads_placements[0].placement));
    }

    [Theory]
    [InlineData("de_AT.UTF-8", "7 Ballen\nfür {2}", "")]
    [InlineData("zh_TW", "7 捆", "")]
    [InlineData("C.UTF-8", "7 bales", "")]
    [InlineData("nl_NL", "7 bales", "Warning Lanugage: Dutch is not supported!")]
    public void Texts_come_in_the_language_of_the_player_or_in_English(string locale, string hay, string warning)
    {
        // In JSON \\n is a backslash and an n, which the lookup turns into a line break. {1} takes
        // the first argument; {2} has none here and stays as it is. The null entry has to be
        // passed over.
        _server.Answer("/document", """
            {"localization":[{"code":"hay","en":"{1} bales","de":"{1} Ballen\\nfür {2}","zh":"{1} 捆"},null,{"code":"oats","en":"Oats"}]}
            """);
        using var run = Start(run => run.Get<FableroLocalization>().SystemLanguage = MachineLanguage.Of(locale));
        var texts = run.Get<FableroLocalization>();
        Assert.Equal((hay, "NOT FOUND[moon]"), (texts.GetLocalizedText("hay", "7"), texts.GetLocalizedText("moon")));
        Assert.Equal(warning != "", run.Logged.Contains("Warning"));
        Assert.Contains(warning, run.Logged);
        // Oats has only English, so the other languages fall back to it. For an unknown key the
        // label keeps its authored text, where GetLocalizedText returns NOT FOUND.
        Assert.Equal(("OATS", "AUTHORED"), (Label("oats"), Label("moon")));

        string Label(string key)
        {
            var label = new Text { Value = "Authored" };
            var translation = new FableroLocalizationText { Key = key, Label = label, TextTransformation = TextTransformation.ToUpper };
            run.World.Lasting.Add(Tree.Box().With(label, translation));
            run.Play(0.25);
            return label.Value;
        }
    }

    [Fact]
    public void Time_without_the_server_is_reported_when_it_is_back_but_two_short_gaps_are_not_a_long_one()
    {
        _server.Answer("/document", """{"internals":{"offline_time_enabled":true}}""");
        using var run = Start();
        run.Get<FableroServerManager>().Patience = TimeSpan.FromMinutes(1);
        // The first two gaps add up to 12 seconds and must still report nothing, so the count has
        // to begin anew at each return. Only the third is told, as 10.
        foreach (var outage in (int[])[6, 6, 12])
        {
            _server.Answer("/info", "", 500);
            run.Play(outage);
            Assert.Empty(run.Reports("offline_time"));
            _server.Answer("/info", """{"ts_int":1767254400}""");
            run.Play(3);
        }
        Assert.Equal(["10"], run.Contexts("offline_time"));
        Assert.Equal($"Bearer {Token}", _server.Requests[^1].Headers["Authorization"]);
    }

    /// <summary>
    /// The game id becomes part of the name of the saved copy, so a path in it is refused as soon
    /// as it is set.
    /// </summary>
    [Fact]
    public void A_game_id_cannot_lead_to_another_file() => Assert.Throws<StartException>(() => new Addresses { GameId = "../x" });

    private static string DeviceId(ReportedRun run) => run.Get<FableroSettingsFile>().Settings.deviceId;

    private ReportedRun Start(Action<ReportedRun>? beforeStart = null) =>
        new(_data.Path, new() { GameId = "ranch7", Token = Token, ConfigurationHost = _server.Address, TimeHost = _server.Address }, beforeStart);
}
