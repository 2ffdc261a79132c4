namespace GameCore.UI;

/// <summary>What is being waited for, with dots that come and go, and how long it will still take.</summary>
public sealed class BreedingTimerUI : BreedingPanelUI, IFrameStep
{
    private string[] _titles = [];
    private float _time;

    public required TimerUI TimerUI { get; init; }
    public required Text TitleText { get; init; }
    public required SliderProgressBar ProgressBar { get; init; }
    public string TitleAnimatedText { get; init; } = "...";

    /// <summary>Seconds in which all of it is written, and again in which it is taken back.</summary>
    public float TitleAnimatedTextDuration { get; init; } = 1.2f;

    public void SetTimer(SavableTimer timer, string title)
    {
        TimerUI.Init(timer);
        ProgressBar.Setup(progress: 0); // it may still be filling up for the run before
        ProgressBar.Setup(timer);
        _titles = [.. Enumerable.Range(0, TitleAnimatedText.Length + 1).Select(count => title + TitleAnimatedText[..count])];
        _time = 0;
        TitleText.Value = title;
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (!IsShown || _titles.Length == 0) return;
        _time = (_time + seconds / TitleAnimatedTextDuration) % 2;
        var written = 1 - MathF.Abs(1 - _time);
        TitleText.Value = _titles[(int)MathF.Round(written * (_titles.Length - 1))];
    }
}
