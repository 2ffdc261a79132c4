/*
 * Plays the punch on Content, or else on its own object, even for clicks that are refused.
 */
namespace GameCore.UI.Buttons.Handlers;

/// <summary>Gives way to every click.</summary>
public sealed class ScaleTouchHandler : ClickTouchHandler
{
    public SceneObject? Content { get; init; }
    public ScalePunch Punch { get; init; } = new();

    protected override void PlayFeedback() => Punch.Play(Content ?? Object);
}
