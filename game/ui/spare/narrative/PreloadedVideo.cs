/// <summary>Keeps a film ready, so that it starts in the moment in which it is shown.</summary>
internal sealed class PreloadedVideo : Component
{
    public required NarrativeUnitTween NarrativeUnitTween { get; init; }
    public required Film VideoPlayer { get; init; }

    public void Play() => VideoPlayer.Play();

    protected override void OnEnabled()
    {
        NarrativeUnitTween.OnShow -= Play;
        NarrativeUnitTween.OnShow += Play;
        VideoPlayer.Rewind();
    }

    protected override void OnDisabled() => NarrativeUnitTween.OnShow -= Play;
}
