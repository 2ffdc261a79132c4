/*
 * Answers requests for a video with a page of the album, or with a fixed yes or no if the "videos"
 * mode says so. Each accepted request sets _isShowing and finishes in End, which clears it,
 * reports and then tells the asker. Until then further requests are refused with false.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>
/// There are no films. In place of one the game opens an album at its next page, and stands still until that is turned over.
/// </summary>
internal sealed class InterludeVideos(Outside outside, ISaveService saveService, Template screen, FableroAdMediationCallbacks? reports = null) : IRewardedVideos
{
    private const string Network = "local";

    private static readonly AdInfo Video = new(Network, new Waterfall(Network, 0, new NetworkResponse(Network, "loaded")));
    private static readonly Waterfall Dry = new(Network, 0, new NetworkResponse(Network, "failed", 0, "no_fill", "There is no video."));

    private bool _isShowing;

    /// <summary>
    /// Mode "none" means no videos at all; otherwise only a video that is already showing stands in
    /// the way.
    /// </summary>
    public bool IsRewardedVideoAvailable => !_isShowing && outside.ModeOf("videos") != "none";

    /// <summary>
    /// Fetches nothing: it only reports whether a video could be shown now.
    /// </summary>
    public void Load()
    {
        if (IsRewardedVideoAvailable) reports?.OnRewardedLoaded(Video);
        else reports?.OnRewardedLoadFailed("no_fill", Dry);
    }

    public void ShowRewardedVideo(string placement, Action<bool> onEnd)
    {
        if (!IsRewardedVideoAvailable)
        {
            outside.Answer(() => onEnd(false));
            return;
        }
        _isShowing = true;
        // Modes "yes" and "no" leave out the album. The mode is read again when the answer is
        // given.
        if (outside.ModeOf("videos") is "yes" or "no") outside.Answer(() => End(onEnd, outside.ModeOf("videos") == "yes"));
        else OpenAlbum(placement, onEnd);
    }

    private void OpenAlbum(string placement, Action<bool> onEnd)
    {
        var album = saveService.Load<AlbumSaveData>(AlbumSaveData.Key);
        outside.Ask<Interlude>(screen, isWatched =>
        {
            // Counted when the page is done with, not when it opens. With 4 turned pages Setup
            // gets 4, then 5 is saved, and the next album opens at 5.
            album.TurnedPages++;
            saveService.Save(AlbumSaveData.Key, album);
            End(onEnd, isWatched);
        }).Setup(placement, album.TurnedPages);
    }

    private void End(Action<bool> onEnd, bool isWatched)
    {
        // Has to come before Load, which would otherwise report that there is no video, and before
        // onEnd, so that the asker can request another at once.
        _isShowing = false;
        if (isWatched) reports?.OnRewardReceived(Video);
        // Reported whether or not the video was watched; the reward above is only for a watched
        // one.
        reports?.OnRevenuePaid(Video);
        Load();
        onEnd(isWatched);
    }
}
