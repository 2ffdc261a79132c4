/// <summary>There are no films; whoever asks for one gets what it would have earned.</summary>
public sealed class LocalVideos(Outside outside) : IRewardedVideos
{
    private bool _isShowing;

    public bool IsRewardedVideoAvailable => !_isShowing && outside.ModeOf("videos") != "none";

    public void ShowRewardedVideo(string placement, Action<bool> onEnd)
    {
        if (!IsRewardedVideoAvailable)
        {
            outside.Answer(() => onEnd(false));
            return;
        }
        _isShowing = true;
        outside.Answer(() =>
        {
            _isShowing = false;
            onEnd(outside.ModeOf("videos") != "no");
        });
    }
}
