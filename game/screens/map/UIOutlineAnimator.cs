namespace GameCore.UI.GlobalMap;

/// <summary>Lights up the outlines of what is selected.</summary>
public sealed class UIOutlineAnimator : Component
{
    public Graphic[] Targets { get; init; } = [];
    public float FadeInDuration { get; init; } = 0.25f;
    public float FadeOutDuration { get; init; } = 0.15f;
    public float SelectedFade { get; init; } = 1;

    public void Select() => Fade(SelectedFade, FadeInDuration);

    public void Deselect() => Fade(0, FadeOutDuration);

    private void Fade(float opacity, float duration)
    {
        foreach (var target in Targets)
        {
            World.Tweens.StopAll(target);
            target.FadeTo(opacity, duration).InRealTime();
        }
    }
}
