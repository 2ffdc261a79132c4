namespace GameCore.UI.Buttons.Handlers;

/// <summary>A control of two layers that goes down and up with each click.</summary>
public sealed class UnderlayTouchHandler : ClickTouchHandler
{
    public required Underlay Underlay { get; init; }
    public UISpritesFlyToTargetActivator? SpritesFlyToTargetActivator { get; init; }

    protected override void OnStarted() => Underlay.Remember();

    protected override void PlayFeedback()
    {
        Underlay.Press(Underlay.Release);
        if (Interactable) SpritesFlyToTargetActivator?.Play();
    }
}
