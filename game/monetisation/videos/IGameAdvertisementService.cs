namespace GameModules.Advertisement;

/// <summary>The one door to rewarded videos. Who asks for one decides what it earns.</summary>
public interface IGameAdvertisementService
{
    void Initialize();

    void OnInitialized();

    void ShowBanner();

    void HideBanner();

    /// <summary>A video could be shown right now.</summary>
    bool IsRewardedAdAvailable { get; }

    /// <summary>Shows a video for a button or popup, and notes what the player chose there.</summary>
    void ShowRVPopupRewardAd(string identifier, string choicePicked, Action<bool>? onShowedCallback, Action? onFailedCallback = null);

    /// <summary>
    /// Answers once: in a later frame whether the video was watched to its end, or at once through
    /// <paramref name="onFailedCallback"/> when there is none.
    /// </summary>
    void ShowRewardAd(string identifier, Action? onAnalyticsLogCallback, Action<bool>? onShowedCallback, Action? onFailedCallback = null);
}
