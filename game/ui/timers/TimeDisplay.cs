namespace GameCore;

/// <summary>Shows a time that somebody else counts.</summary>
public sealed class TimeDisplay : BounceNarrativeTween
{
    public required Text TimeText { get; init; }

    public void SetTime(float time) => TimeText.WriteTime(time);
}
