namespace GameCore.UI.Buttons.Handlers;

/// <summary>Answers a click with a shake, and stays still when it does not answer.</summary>
public sealed class BlockedFeedbackHandler : ClickTouchHandler
{
    public BlockedFeedback Feedback { get; init; } = new()
    {
        ShakeDuration = 0.25f,
        ShakeVibrato = 12,
        ShakeRandomness = 90,
        FlickColor = Color.White,
        FlickDuration = 0.08f,
        ReturnDuration = 0.12f,
    };

    public Graphic? TargetGraphic { get; init; }

    protected override void PlayFeedback()
    {
        if (Interactable) Feedback.Play(Object, TargetGraphic ?? Object.FindBelow<Graphic>());
    }
}
