namespace GameCore.UI;

/// <summary>A bubble over somebody's head, with one of several phrases. Each time it is the one that was not heard for longest.</summary>
public sealed class SpeechBubbleWUI : Component
{
    private IReadOnlyList<string> _phrases = ["Default"];
    private Sayings _sayings = null!;
    private Tween _fade, _end;

    /// <summary>Fades as a whole.</summary>
    public required Group Content { get; init; }

    public required Text SpeechText { get; init; }

    /// <summary>Turns to the player before it is shown, if there is one.</summary>
    public AlignToCameraView? ViewAligner { get; init; }

    /// <summary>Hides by itself after the screen time.</summary>
    public bool IsTemporary { get; init; }

    /// <summary>Seconds of real time.</summary>
    public float ScreenTime { get; init; } = 2;

    public float FadeInDuration { get; init; } = 0.2f;
    public float FadeOutDuration { get; init; } = 0.3f;
    public IReadOnlyList<string> Phrases { get => _phrases; init => _phrases = value; }

    public void Show()
    {
        SetText(_sayings.Next(_phrases));
        ViewAligner?.UpdateView();
        Fade(1, FadeInDuration);
        _end.Stop(); // that of the last phrase
        if (IsTemporary) _end = World.Tweens.Call(ScreenTime, this, static bubble => bubble.Hide()).InRealTime().TiedTo(Object);
    }

    /// <summary>For words that nobody needs twice: it stays silent when all of them were heard lately.</summary>
    public void ShowIfNew()
    {
        if (_sayings.HasNews(_phrases)) Show();
    }

    public void Hide() => Fade(0, FadeOutDuration);

    public void HideImmediately()
    {
        _fade.Stop();
        Content.Opacity = 0;
    }

    public void SetText(string text) => SpeechText.Value = text;

    /// <summary>From now on other phrases. A hidden bubble stays hidden.</summary>
    public void ChangeSpeech(IReadOnlyList<string> phrases)
    {
        _phrases = phrases;
        SetText(_sayings.Choose(phrases));
    }

    public void ChangeSpeech(DialogData dialog) => ChangeSpeech(dialog.Phrases);

    [Inject]
    private void Construct(Sayings sayings) => _sayings = sayings;

    private void Fade(float opacity, float seconds)
    {
        _fade.Stop();
        _fade = World.Tweens.Number(Content, static group => group.Opacity, static (group, value) => group.Opacity = value, opacity, seconds).TiedTo(Object);
    }
}
