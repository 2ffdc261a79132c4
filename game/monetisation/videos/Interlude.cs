namespace GameCore.Gameplay.Advertisement;

/// <summary>A little show over the whole window: pages in turn, a countdown, and a cross for the impatient.</summary>
public sealed class Interlude : Component, IFrameStep, IQuestionCard
{
    public const float Length = 10; // seconds

    private float _time;
    private int _shownSeconds = -1;
    private SceneObject? _page;
    private bool _hasEnded;

    public required IReadOnlyList<SceneObject> Pages { get; init; }
    public required Text Countdown { get; init; }
    public required BaseButtonUI CloseButton { get; init; }
    public required Image RewardPicture { get; init; }
    public required Text RewardWords { get; init; }

    /// <summary>By the name of the place that asks for the video.</summary>
    public required Func<string, VideoReward> RewardOf { get; init; }

    /// <summary>From 1 down to 0.</summary>
    public float Left => 1 - _time / Length;

    /// <summary>Once: whether it was watched to its end.</summary>
    public event Action<bool>? OnEnded;

    public void Setup(string placement) => (RewardPicture.Sprite, RewardWords.Value) = RewardOf(placement);

    /// <summary>In real time, for the game stands still.</summary>
    public void FrameStep(float seconds)
    {
        if (_hasEnded) return;
        _time = MathF.Min(_time + World.Clock.RealDelta, Length);
        Show();
        if (_time >= Length) End(isWatched: true);
    }

    protected override void OnCreated()
    {
        foreach (var page in Pages) page.Active = false;
        CloseButton.OnClicked += Close;
        Show();
    }

    protected override void OnDestroyed() => CloseButton.OnClicked -= Close;

    private void Show()
    {
        var left = (int)MathF.Ceiling(Length - _time);
        if (left != _shownSeconds)
        {
            _shownSeconds = left;
            Countdown.Value = left.ToString();
        }
        var page = Pages[Math.Min((int)(_time / Length * Pages.Count), Pages.Count - 1)];
        if (page == _page) return;
        _page?.Active = false;
        _page = page;
        page.Active = true;
    }

    private void Close() => End(isWatched: false);

    private void End(bool isWatched)
    {
        if (_hasEnded) return;
        _hasEnded = true;
        OnEnded?.Invoke(isWatched);
    }
}
