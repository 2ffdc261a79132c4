namespace GameCore.UI;

/// <summary>Every progress bar of the game: it fills smoothly, may run full and begin anew, and can follow a timer by itself.</summary>
public sealed class SliderProgressBar : Component
{
    private Tween _sliderTween;
    private Timer? _currentTimer;
    private Slider? _slider;

    public Slider Slider
    {
        get => _slider ??= Object.Find<Slider>() ?? Object.Add(new Slider { IsFixed = true });
        init => _slider = value;
    }

    /// <summary>Shows the progress in words, if there is one.</summary>
    public Text? ProgressText { get; init; }

    public string ProgressTextFormat { get; init; } = "{0}/{1}";

    /// <summary>A lower value is reached by running full and starting again.</summary>
    public bool IsProgressCyclic { get; init; } = true;

    public float FillDuration { get; init; } = 0.5f;

    /// <summary>From 0 to 1. Set directly it does not stop a filling that is under way.</summary>
    public float Value
    {
        get => Slider.Value;
        set => Slider.Value = value;
    }

    public void Setup(float progress)
    {
        _sliderTween.Stop();
        Value = progress;
    }

    public void Setup(float progress, params object[] args)
    {
        Value = progress;
        SetProgressText(args);
    }

    /// <summary>Follows the timer until another one is given.</summary>
    public void Setup(Timer timer, params object[] args)
    {
        Release();
        _currentTimer = timer;
        Value = timer.NormalizedProgress;
        SetProgressText(args);
        timer.OnStart += Follow;
        timer.OnUpdate += Follow;
        timer.OnComplete += Fill;
    }

    public Tween SetProgress(float progress)
    {
        _sliderTween.Stop();
        if (progress >= Value || !IsProgressCyclic) return _sliderTween = FillTo(progress, FillDuration);
        return _sliderTween = World.Tweens.Sequence()
            .Append(FillTo(1, FillDuration / 2)).Call(() => Value = 0).Append(FillTo(progress, FillDuration / 2));
    }

    public Tween SetProgress(float progress, params object[] args)
    {
        SetProgressText(args);
        return SetProgress(progress);
    }

    public void SetProgressText(params object[] args)
    {
        if (ProgressText is { } text) text.Value = string.Format(ProgressTextFormat, args);
    }

    protected override void OnDestroyed() => Release();

    private Tween FillTo(float value, float duration) => World.Tweens.Number(
        Slider, static slider => slider.Value, static (slider, value) => slider.Value = value, value, duration);

    private void Follow(Timer timer, TimeSpan left) => SetProgress(timer.NormalizedProgress);

    private void Fill(Timer timer, TimeSpan left) => SetProgress(1);

    private void Release()
    {
        if (_currentTimer is not { } timer) return;
        timer.OnStart -= Follow;
        timer.OnUpdate -= Follow;
        timer.OnComplete -= Fill;
        _currentTimer = null;
    }
}
