namespace GameCore;

/// <summary>Shows a time that somebody else counts.</summary>
public sealed class TimeDisplay : BounceNarrativeTween
{
    private int _shown = -1;

    public required Text TimeText { get; init; }

    public void SetTime(float time)
    {
        if (_shown == (int)time) return;
        _shown = (int)time;
        TimeText.Value = GameCore.TimeText.Of(time);
    }
}
