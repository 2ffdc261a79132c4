namespace GameCore;

/// <summary>Shows a time that somebody else counts.</summary>
public sealed class TimeDisplay : BounceNarrativeTween
{
    public required Text TimeText { get; init; }

    /// <summary>Stands there while the time stands still. A clock that does not go would look broken.</summary>
    public string HeldText { get; init; } = "";

    public void SetTime(float time) => TimeText.WriteTime(time);

    public void Hold() => TimeText.Value = HeldText;
}
