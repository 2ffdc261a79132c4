/*
 * Checks which reports the analytics writes to its journal, when, and in what exact text. A test
 * builds a ReportedRun over its own scratch folder, acts through the event classes or lets frames
 * pass, and then reads the journal back by report name. Where something has to outlast the
 * program, a first run is disposed and a second one opened on the same folder. Time comes from
 * stepped frames or a shifted clock, so no test waits for real seconds.
 */
using System.Text.Json.Nodes;

public sealed class ReportTests : IDisposable
{
    private readonly Scratch _data = new();

    public void Dispose() => _data.Dispose();

    [Fact]
    public void A_start_is_counted_once_and_the_next_one_knows_device_mission_and_origin()
    {
        string device;
        using (var first = new ReportedRun(_data.Path, beforeStart: TooEarly))
        {
            first.Get<AnalyticsEvents>().SendStartTask(7, "barn");
            first.Manager.SendEvent("", "has no name");
            first.Restart();
            // The list is complete: it leaves no room for "dropped", sent before the start, for
            // the event without a name, or for a second app_start after Restart.
            Assert.Equal(["session", "app_start", "level_start", "publisher.progression_start"], first.Journal.Select(line => line.Split(' ')[0]));
            Assert.Matches(@"^11-01-2023; Load time: \d+ms$", first.Contexts("app_start")[0]);
            device = $"{first.Reports("app_start")[0]["device_id"]}";
        }
        using var second = new ReportedRun(_data.Path);
        second.Manager.LogGameLoadTime();
        second.Manager.LogGameLoadTime();
        var report = Assert.Single(second.Reports("game_start"));
        Assert.Equal(
            "level stage context app_ver device device_id device_idfa device_os source campaign creative tracker external_device_id source_app_id "
            + "placement ad_network network_placement_id revenue batch_mode",
            string.Join(' ', report.Select(member => member.Key)));
        Assert.Matches("""^{"load_time": " \d+","session_nr": "2"}$""", $"{report["context"]}");
        // Level 7, the device and the attribution were saved by the first run, as this one sets
        // none of them.
        Assert.Equal($"7 {device} fair group", $"{report["level"]} {report["device_id"]} {report["source"]} {report["source_app_id"]}");

        static void TooEarly(ReportedRun run)
        {
            run.Manager.SendEvent("dropped", "");
            run.Get<FableroAttribution>().SendAttribution("fair", "spring", "poster", "tracker", "device", "group");
        }
    }

    [Fact]
    public void Unless_asked_nothing_is_written_and_a_frame_leaves_no_garbage()
    {
        // Clearing takes away the "analytics" entry, which ReportedRun sets and without which no
        // journal is written.
        using var run = new ReportedRun(_data.Path, beforeStart: run => run.Host.Outside.Clear());
        run.Get<AnalyticsEvents>().SendRVPopupEvent("hay", "RV");
        // The first 25 seconds let one-time allocations happen before the count begins. The 45
        // that follow are 360 frames and span at least two of the twenty-second periods. The
        // counter sees the current thread only.
        run.Play(25);
        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Play(45);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Empty(run.Journal);
    }

    [Fact]
    public void Frame_rates_are_told_when_a_mission_begins_and_every_twenty_seconds_across_a_restart()
    {
        using var run = new ReportedRun(_data.Path);
        // 5.5 seconds hold five whole ones of 8 frames, and the beginning mission sends them off
        // still under level 0. The 10 and 11 seconds after it, neither of which reaches twenty,
        // make one list together across the restart.
        run.Play(5.5);
        run.Manager.LevelStart(3, "");
        run.Play(10);
        run.Restart();
        run.Play(11);
        // The rates stand behind the JSON as the last word of the line, so they must not contain a
        // blank.
        var rates = run.Journal.Where(line => line.StartsWith("ping")).Select(line => line[(line.LastIndexOf(' ') + 1)..]);
        Assert.Equal(["[8,8,8,8,8]", $"[{string.Join(',', Enumerable.Repeat(8, 19))}]"], rates);
        Assert.Equal([0, 3], run.Reports("ping").Select(ping => (int)ping["level"]!));
    }

    /// <summary>
    /// The bound is inclusive: 120 seconds away already count as a new start, with a new session as
    /// well.
    /// </summary>
    [Theory]
    [InlineData(119, 1)]
    [InlineData(120, 2)]
    public void Who_returns_after_two_minutes_starts_again(int seconds, int starts)
    {
        using var run = new ReportedRun(_data.Path);
        run.World.Presence.Leave();
        run.World.Clock.Shift(TimeSpan.FromSeconds(seconds));
        run.World.Presence.Return();
        Assert.Equal((starts, starts), (run.Reports("app_start").Length, run.Reports("session").Length));
    }

    [Fact]
    public void Exceptions_of_any_thread_are_reported_five_seconds_apart()
    {
        using var run = new ReportedRun(_data.Path);
        // The pauses put the errors at 4, 6, 9 and 12 seconds. The first comes before five have
        // passed, the third only 3 after the second. The fourth is 6 after the last one reported,
        // so a dropped error does not prolong the wait.
        foreach (var (pause, text) in ((int, string)[])[(4, "too early"), (2, "a \"real\" one"), (3, "too soon"), (3, "another")])
        {
            run.Play(pause);
            var other = new Thread(() => run.Log.Error("[Test]", new InvalidOperationException(text)));
            other.Start();
            other.Join();
        }
        run.Play(1);
        var told = run.Contexts("exception").Select(context => $"{JsonNode.Parse(context)!["exception"]}");
        Assert.Equal(["InvalidOperationException: a \"real\" one", "InvalidOperationException: another"], told);
    }

    [Fact]
    public void Videos_are_booked_to_the_last_offer_in_texts_that_a_quote_does_not_break()
    {
        using var run = new ReportedRun(_data.Path);
        var videos = run.Get<FableroAdMediationCallbacks>();
        var waterfall = new Waterfall("fall", 40, new("a", "failed", 30, "E1", "say \"no\""), new("b", "loaded", 10));
        var video = new AdInfo("b", waterfall) { NetworkPlacement = "np", Placement = "p", CreativeIdentifier = "c", AdUnitIdentifier = "u", Revenue = 0.0025 };
        run.Play(12.5);
        run.Get<AnalyticsEvents>().SendRVPopupEvent("hay", "RV");
        videos.OnRewardedLoaded(video);
        videos.OnRewardedLoadFailed("dry", waterfall);
        videos.OnRevenuePaid(video);
        videos.OnRewardReceived(video with { Revenue = -1 });
        Assert.Contains("""publisher.rv_popup {"playtime_total":12,"rv_id":"hay","choice_picked":"RV"}""", run.Journal);
        // Compared letter for letter, odd blanks included. The multi-line literal loses its
        // indentation and its final line break, so both parts form one line. The revenue of 0.0025
        // appears as 250, a hundred thousand times as much.
        Assert.Equal(
            """{"waterfall_info_name": " fall", "waterfall_info_latency": "40", "network": "b", "ad_unit_identifier": " u" , """
            + """
              "network_placement":"np", "creative_identifier":"c", "placement": "p", "revenue_cpm": "250"}
              """,
            run.Contexts("rew_loaded")[0]);
        Assert.Equal("""{"error_info": "dry", "waterfall_info_name": " fall", "waterfall_info_latency": "40" }""", run.Contexts("rew_not_loaded")[0]);
        Assert.Equal("say \"no\"", $"{JsonNode.Parse(run.Contexts("waterfall_info_rew_loaded")[0])![0]!["error_message"]}");
        var paid = run.Reports("rew_paid")[0];
        // The placement is "hay" from the popup sent before, not the video's own "p".
        Assert.Equal("hay b np 0.0025 false", string.Join(' ', paid.TakeLast(5).Select(member => member.Value)));
        // The revenue of -1 is reported as 0.
        Assert.Equal(0, (double)run.Reports("rew_shown")[0]["revenue"]!);
    }

    [Theory]
    [InlineData("T2", true, null, "iap")]
    [InlineData("T100", true, null, "iap_restore")]
    [InlineData("T10", true, null, "iap_restore")] // lies inside of the earlier one
    [InlineData("T2", false, null, "invalid_iap")]
    [InlineData("T2", true, "", "invalid_iap")]
    [InlineData("T2", true, """{"Payload":"{\"json\":\"order\"}"}""", "invalid_iap")]
    public void A_purchase_counts_once_and_only_with_its_proof(string transaction, bool isSuccess, string? receipt, string name)
    {
        var earlier = new ReportedPurchase("gems", "USD", 1.99m, "T100", true, ReportedPurchase.MadeUpReceipt("gems", "T100"));
        using (var first = new ReportedRun(_data.Path)) first.Get<AnalyticsEvents>().SendIAPPurchaseEvent(earlier, valid: true);
        using var run = new ReportedRun(_data.Path);
        // A null receipt in the data stands for the earlier, good one, so null itself is not tried
        // as a receipt. The argument valid is true throughout, so a refusal comes from the
        // purchase itself.
        var purchase = earlier with { TransactionId = transaction, IsSuccess = isSuccess, Receipt = receipt ?? earlier.Receipt };
        run.Get<AnalyticsEvents>().SendIAPPurchaseEvent(purchase, valid: true);
        var context = Assert.Single(run.Contexts(name));
        Assert.StartsWith($"{{\"product_id\":\"gems\",\"currency\":\"USD\",\"price\":1.99,\"transaction_id\":\"{transaction}\"", context);
    }

    [Fact]
    public void Damaged_settings_and_a_disk_that_refuses_cost_no_report()
    {
        File.WriteAllText(_data["FableroSettings.json"], "{ half");
        using var run = new ReportedRun(_data.Path);
        Assert.Contains("Fablero save file was invalid!", run.Logged);
        // A folder under this name keeps the preferences from creating a file there. It is made
        // after the start, which is thus not disturbed; the purchase must still be reported, right
        // behind the complaint.
        Directory.CreateDirectory(_data["preferences.json.new"]);
        run.Get<FableroIAPManager>().SendIAP(new("gems", "USD", 1, "T1", true, ReportedPurchase.MadeUpReceipt("gems", "T1")));
        Assert.Equal(["iap_save_error", "iap"], run.Journal[^2..].Select(line => line.Split(' ')[0]));
    }
}
