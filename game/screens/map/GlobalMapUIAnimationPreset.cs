namespace GameCore.UI.GlobalMap;

public sealed record GlobalMapUIAnimationPreset
{
    public float GoButtonShowDuration { get; init; } = 0.25f;
    public Easing GoButtonShowEase { get; init; } = Ease.OutBack;
    public float GoButtonHideDuration { get; init; } = 0.15f;
    public Easing GoButtonHideEase { get; init; } = Ease.InQuad;
}
