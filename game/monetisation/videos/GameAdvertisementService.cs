/*
 * Stands between those who ask for a rewarded video and IRewardedVideos. ShowRVPopupRewardAd only
 * adds an analytics event and goes on to ShowRewardAd, which checks that there is a video and then
 * answers through one of two callbacks. OnInitialized gets the first video ready.
 */
namespace GameCore.Gameplay.Advertisement;

internal sealed class GameAdvertisementService(IRewardedVideos videos, AnalyticsEvents analyticsEvents) : IGameAdvertisementService
{
    public bool IsRewardedAdAvailable => videos.IsRewardedVideoAvailable;

    public void Initialize() { }

    public void OnInitialized() => videos.Load();

    /// <summary>This game has none.</summary>
    public void ShowBanner() { }

    public void HideBanner() { }

    /// <summary>
    /// The event is passed on as a callback, so it is sent only if a video is there to be shown.
    /// </summary>
    public void ShowRVPopupRewardAd(string identifier, string choicePicked, Action<bool>? onShowedCallback, Action? onFailedCallback = null) =>
        ShowRewardAd(identifier, () => analyticsEvents.SendRVPopupEvent(identifier, choicePicked), onShowedCallback, onFailedCallback);

    public void ShowRewardAd(string identifier, Action? onAnalyticsLogCallback, Action<bool>? onShowedCallback, Action? onFailedCallback = null)
    {
        if (!IsRewardedAdAvailable)
        {
            // Answers before this method returns, and nothing is logged.
            onFailedCallback?.Invoke();
            return;
        }
        // Runs before the video, so it also counts one that is not watched to its end.
        onAnalyticsLogCallback?.Invoke();
        videos.ShowRewardedVideo(identifier, isWatched => onShowedCallback?.Invoke(isWatched));
    }
}
