namespace GameCore.Gameplay.Breeding;

/// <summary>How the selection screen unfolds. Times are seconds.</summary>
public sealed class HorseSelectionUIAnimationPreset
{
    public float ShowDuration { get; init; } = 0.25f;
    public float ShowSelectionPreviewDelay { get; init; } = 0.35f;
    public float ShowSelectionCardFadeDuration { get; init; } = 0.25f;
    public float ShowSelectionCardScaleDuration { get; init; } = 0.25f;
    public Easing ShowEase { get; init; } = Ease.OutBack;
    public Easing ShowSelectionCardScaleEase { get; init; } = Ease.OutBack;
    public float SwitchDuration { get; init; } = 0.25f;
    public float CloseButtonShowDuration { get; init; } = 0.25f;
    public Easing CloseButtonShowEase { get; init; } = Ease.OutBack;
}
