namespace GameCore.Gameplay.Breeding;

/// <summary>How the selection screen unfolds. Times are seconds.</summary>
public sealed class HorseSelectionUIAnimationPreset
{
    public float ShowDuration { get; init; } = 0.25f;
    public float ShowSelectionCardFadeDuration { get; init; } = 0.25f;
    public float ShowSelectionCardScaleDuration { get; init; } = 0.25f;
    public Easing ShowEase { get; init; } = Ease.OutBack;
    public Easing ShowSelectionCardScaleEase { get; init; } = Ease.OutBack;

    /// <summary>How long each horse is shown large before it is the next one's turn.</summary>
    public float TurnDuration { get; init; } = 1.4f;

    public float SwitchDuration { get; init; } = 0.25f;
    public float CloseButtonShowDuration { get; init; } = 0.25f;
    public Easing CloseButtonShowEase { get; init; } = Ease.OutBack;
}
