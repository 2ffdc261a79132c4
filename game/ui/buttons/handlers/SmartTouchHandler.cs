namespace GameCore.UI.Buttons.Handlers;

/// <summary>Gives way to a click, and shakes its head when it does not answer.</summary>
public sealed class SmartTouchHandler : ClickTouchHandler
{
    public SceneObject? Content { get; init; }
    public ScalePunch Punch { get; init; } = new();
    public BlockedFeedback Blocked { get; init; } = new();

    /// <summary>What flashes: the first graphic here or below, unless another is given.</summary>
    public Graphic? TargetGraphic { get; init; }

    public bool UseSpritesFlyToTarget { get; init; }
    public UISpritesFlyToTargetActivator? SpritesFlyToTargetActivator { get; init; }

    protected override void PlayFeedback()
    {
        if (!Interactable)
        {
            Blocked.Play(Content ?? Object, TargetGraphic ?? Object.FindBelow<Graphic>());
            return;
        }
        Punch.Play(Content ?? Object);
        if (UseSpritesFlyToTarget) (SpritesFlyToTargetActivator ?? Object.FindBelow<UISpritesFlyToTargetActivator>())?.Play();
    }
}
