/*
 * Turns what happens in the game into named reports for the journal. The public methods fill in
 * level, stage, context or the details of an advert, and all end in Send, which adds the device
 * and the player's origin. The level and stage last started are kept in the settings and stand in
 * for callers that name none, so a start must come before the reports that belong to it.
 */
using System.Runtime.InteropServices;

namespace FableroSpace;

public sealed partial class FableroManager
{
    public const string RewardStart = "rew_start";

    /// <summary>
    /// Not saved, so it is false after a program start even if the settings hold a level.
    /// </summary>
    public bool IsLevelStarted { get; private set; }

    public bool IsStageStarted { get; private set; }

    /// <summary>Where the player last answered an offer. What the videos report is booked to it.</summary>
    public string RewardedPlacement { get; private set; } = "";

    public void SendEvent(string eventName, string context) => SendEvent(eventName, Settings.level, Settings.stage, context);

    public void SendEvent(string eventName, int level, int stage, string context) => Send(eventName, new() { level = level, stage = stage, context = context });

    /// <summary>
    /// The frame rates stay outside the record; the journal puts them at the end of the line.
    /// </summary>
    public void SendFPSEvent(string eventName, int level, int stage, string fps) => Send(eventName, new() { level = level, stage = stage }, fps);

    /// <param name="video">Who has shown it, and what that has earned.</param>
    public void SendAdEvent(string eventName, string placement, string context, bool batchMode, AdInfo? video = null)
    {
        // Noted before Send can drop the report, so the placement is current even when nothing is
        // written.
        if (eventName == RewardStart) RewardedPlacement = placement;
        // Revenue counts only above -1: 0.02 is passed on, while -1 or a missing video gives 0.
        Send(eventName, new()
        {
            level = Settings.level,
            stage = Settings.stage,
            context = context,
            placement = placement,
            ad_network = video?.NetworkName ?? "",
            network_placement_id = video?.NetworkPlacement ?? "",
            revenue = video is { Revenue: > -1 } ? video.Revenue : 0,
            batch_mode = batchMode,
        });
    }

    public void LevelStart(int level, string context)
    {
        // The number is passed along because the settings still hold the previous level here.
        SendEvent("level_start", level, 0, context);
        Settings.level = level;
        IsLevelStarted = true;
        // Happens even when the report was dropped.
        file.SaveSettings();
    }

    public void LevelComplete(int level, string context) => EndLevel("level_complete", level, context);

    public void LevelFail(int level, string context) => EndLevel("level_fail", level, context);

    public void StageStart(int level, int stage, string context)
    {
        SendEvent("stage_start", level, stage, context);
        Settings.stage = stage;
        IsStageStarted = true;
        file.SaveSettings();
    }

    public void StageComplete(int level, int stage, string context) => EndStage("stage_complete", level, stage, context);

    public void StageFail(int level, int stage, string context) => EndStage("stage_fail", level, stage, context);

    public void SoftIncome(int amount, int total, string place) => SendCurrency("soft_income", amount, total, place);

    public void SoftOutcome(int amount, int total, string place) => SendCurrency("soft_outcome", amount, total, place);

    public void HardIncome(int amount, int total, string place) => SendCurrency("hard_income", amount, total, place);

    public void HardOutcome(int amount, int total, string place) => SendCurrency("hard_outcome", amount, total, place);

    /// <summary>
    /// The settings keep their level, so reports between two levels carry the one last started.
    /// </summary>
    private void EndLevel(string eventName, int level, string context)
    {
        SendEvent(eventName, level, 0, context);
        IsLevelStarted = false;
    }

    private void EndStage(string eventName, int level, int stage, string context)
    {
        SendEvent(eventName, level, stage, context);
        IsStageStarted = false;
    }

    private void SendCurrency(string eventName, int amount, int total, string place)
    {
        // Send would drop the report anyway; asking first saves building the text.
        if (IsReporting) SendEvent(eventName, ReportJson.Write(new { amount, total, place }));
    }

    /// <summary>Adds what every report says about the device and about where the player came from.</summary>
    private void Send(string eventName, FableroSendEventJson report, string fps = "")
    {
        // An early report is lost, not queued. Whoever must not lose one goes through
        // WhenInitialized.
        if (!IsReporting || string.IsNullOrEmpty(eventName)) return;
        report.app_ver = AppVersion;
        report.device = $"Computer ({RuntimeInformation.OSArchitecture})";
        report.device_id = Settings.deviceId;
        report.device_idfa = DeviceIdfa;
        report.device_os = RuntimeInformation.OSDescription;
        // Read anew for each report, so an origin learned later shows from the next report on.
        report.source = Settings.source;
        report.campaign = Settings.campaign;
        report.creative = Settings.creative;
        report.tracker = Settings.tracker;
        report.external_device_id = Settings.externalDeviceId;
        report.source_app_id = Settings.sourceAppId;
        journal.SendEvent(eventName, report, fps);
    }
}
