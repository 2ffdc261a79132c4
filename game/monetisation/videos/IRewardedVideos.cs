/// <summary>Shows films that earn the player something.</summary>
public interface IRewardedVideos
{
    /// <summary>One could be shown right now.</summary>
    bool IsRewardedVideoAvailable { get; }

    /// <summary>Answers once: whether it was watched to its end.</summary>
    void ShowRewardedVideo(string placement, Action<bool> onEnd);
}
