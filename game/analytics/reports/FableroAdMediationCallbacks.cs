/*
 * Turns what happens to rewarded videos into events for the manager. The contexts are JSON put
 * together by hand, so texts from outside pass through Escape to keep the quotes balanced. Loading
 * and failing each send two events, the outcome and then the list of networks that were asked.
 */
using static FableroSpace.ReportJson;

namespace FableroSpace;

/// <summary>Reports how videos load, fail, reward and earn. The odd blanks in the texts are what their reader expects.</summary>
internal sealed class FableroAdMediationCallbacks(FableroManager manager)
{
    private string Placement => manager.RewardedPlacement;

    public void OnRewardedLoaded(AdInfo video)
    {
        if (!manager.IsReporting) return;
        manager.SendAdEvent("rew_loaded", Placement, LoadedText(video), batchMode: true, video);
        SendWaterfallInfo("waterfall_info_rew_loaded", video.Waterfall);
    }

    public void OnRewardedLoadFailed(string error, Waterfall waterfall)
    {
        if (!manager.IsReporting) return;
        // WaterfallText brings no braces of its own, so the ones around it here close the object.
        manager.SendAdEvent("rew_not_loaded", Placement, $$"""{"error_info": "{{Escape(error)}}", {{WaterfallText(waterfall)}} }""", batchMode: true);
        SendWaterfallInfo("waterfall_info_rew_not_loaded", waterfall);
    }

    /// <summary>
    /// The context is the bare placement here, not a JSON object, and the event is marked as not
    /// batched.
    /// </summary>
    public void OnRewardReceived(AdInfo video) => manager.SendAdEvent("rew_shown", Placement, Placement, batchMode: false, video);

    public void OnRevenuePaid(AdInfo video) => manager.SendAdEvent("rew_paid", Placement, Placement, batchMode: false, video);

    private static string WaterfallText(Waterfall waterfall) =>
        $"\"waterfall_info_name\": \" {Escape(waterfall.Name)}\", \"waterfall_info_latency\": \"{waterfall.Latency}\"";

    /// <summary>
    /// Revenue is scaled by 100,000, so 0.012 becomes "1200", and an unknown -1 becomes "-100000".
    /// G15 rounds away the noise of binary fractions.
    /// </summary>
    private static string LoadedText(AdInfo video) => string.Concat(
        $"{{{WaterfallText(video.Waterfall)}, ",
        $"\"network\": \"{Escape(video.NetworkName)}\", ",
        $"\"ad_unit_identifier\": \" {Escape(video.AdUnitIdentifier)}\" , ",
        $"\"network_placement\":\"{Escape(video.NetworkPlacement)}\", ",
        $"\"creative_identifier\":\"{Escape(video.CreativeIdentifier)}\", ",
        $"\"placement\": \"{Escape(video.Placement)}\", ",
        $"\"revenue_cpm\": \"{video.Revenue * 100 * 1000:G15}\"}}");

    private static string ResponseText(NetworkResponse response) => string.Concat(
        $"{{\"network_name\":\"{Escape(response.NetworkName)}\",",
        $"\"ad_load_state\":\"{Escape(response.LoadState)}\", ",
        $"\"latency\":\"{response.Latency}\", ",
        $"\"error_code\":\"{Escape(response.ErrorCode)}\", ",
        $"\"error_message\":\"{Escape(response.ErrorMessage)}\"}}");

    /// <summary>
    /// The responses keep their order in a JSON array; a waterfall without any gives "[]".
    /// </summary>
    private void SendWaterfallInfo(string eventName, Waterfall waterfall) =>
        manager.SendEvent(eventName, $"[{string.Join(',', waterfall.Responses.Select(ResponseText))}]");
}
