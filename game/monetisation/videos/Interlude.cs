namespace GameCore.Gameplay.Advertisement;

/// <summary>A page over the whole window, for as long as one likes to look at it.</summary>
public sealed class Interlude : Component, IQuestionCard
{
    private bool _hasEnded;

    public required BaseButtonUI TurnButton { get; init; }
    public required Image RewardPicture { get; init; }
    public required Text RewardWords { get; init; }

    /// <summary>By the name of the place that asks for the video.</summary>
    public required Func<string, VideoReward> RewardOf { get; init; }

    /// <summary>Shows the page that comes after so many. There is always another one.</summary>
    public required Action<int> OpenAt { get; init; }

    /// <summary>Once, when the page is turned over. To look is enough, however long.</summary>
    public event Action<bool>? OnEnded;

    public void Setup(string placement, int turnedPages)
    {
        (RewardPicture.Sprite, RewardWords.Value) = RewardOf(placement);
        OpenAt(turnedPages);
    }

    protected override void OnCreated() => TurnButton.OnClicked += Turn;

    protected override void OnDestroyed() => TurnButton.OnClicked -= Turn;

    private void Turn()
    {
        if (_hasEnded) return;
        _hasEnded = true;
        OnEnded?.Invoke(true);
    }
}
