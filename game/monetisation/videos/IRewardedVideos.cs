/// <summary>Shows films that earn the player something.</summary>
internal interface IRewardedVideos
{
    /// <summary>One could be shown right now.</summary>
    bool IsRewardedVideoAvailable { get; }

    /// <summary>Gets the first one ready. Each later one follows by itself.</summary>
    void Load();

    /// <summary>Answers once: whether it was watched to its end.</summary>
    void ShowRewardedVideo(string placement, Action<bool> onEnd);
}
