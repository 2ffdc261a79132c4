namespace GameCore.Gameplay.Advertisement;

/// <summary>A little show over the whole window: pictures in turn, a countdown, and a cross for the impatient.</summary>
public sealed class Interlude : Component, IFrameStep
{
    private const float Length = 10;

    private float _time;
    private int _shownSeconds = -1, _shownPicture = -1;
    private bool _hasEnded;

    public required IReadOnlyList<Sprite> Pictures { get; init; }
    public required Image Picture { get; init; }
    public required Text Countdown { get; init; }

    /// <summary>Once: whether it was watched to its end.</summary>
    public event Action<bool>? OnEnded;

    public void Close() => End(isWatched: false);

    /// <summary>In real time, for the game stands still.</summary>
    public void FrameStep(float seconds)
    {
        if (_hasEnded) return;
        _time += World.Clock.RealDelta;
        Show();
        if (_time >= Length) End(isWatched: true);
    }

    protected override void OnStarted() => Show();

    private void Show()
    {
        var left = (int)MathF.Ceiling(Length - _time);
        if (left != _shownSeconds)
        {
            _shownSeconds = left;
            Countdown.Value = left.ToString();
        }
        var picture = Math.Min((int)(_time / Length * Pictures.Count), Pictures.Count - 1);
        if (picture == _shownPicture) return;
        _shownPicture = picture;
        Picture.Sprite = Pictures[picture];
        Picture.Opacity = 0;
        Picture.FadeTo(1, 0.5f).InRealTime();
    }

    private void End(bool isWatched)
    {
        if (_hasEnded) return;
        _hasEnded = true;
        OnEnded?.Invoke(isWatched);
    }
}
