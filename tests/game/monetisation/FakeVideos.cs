/// <summary>Videos that end when the test says so.</summary>
internal sealed class FakeVideos : IRewardedVideos
{
    private Action<bool>? _onEnd;

    public int Shown { get; private set; }
    public bool IsRewardedVideoAvailable { get; set; } = true;

    public void Load() { }

    public void ShowRewardedVideo(string placement, Action<bool> onEnd)
    {
        // Only the latest callback is kept, and End needs one: a video must have been shown
        // before, or the call throws.
        _onEnd = onEnd;
        Shown++;
    }

    public void End(bool isWatched) => _onEnd!(isWatched);
}
