namespace GameCore.Gameplay.Tasks;

/// <summary>Waits until one button is pressed.</summary>
public abstract class ButtonTutorialDecision(
    HighlightTutorialScenario scenario,
    IUnmaskUIService unmaskService,
    BaseButtonUI button,
    IUIRootElement? screen = null)
    : HighlightTutorialDecision(scenario, unmaskService, screen)
{
    /// <summary>Its button may be blocked for good. The light on one that does not answer would leave no way out.</summary>
    protected virtual bool PassesBlockedButton => false;

    protected override void Teach()
    {
        if (PassesBlockedButton && !button.Interactable)
        {
            Complete();
            return;
        }
        button.OnClicked += Complete;
        Highlight(button.Object);
    }

    protected override void LetGo() => button.OnClicked -= Complete;
}
