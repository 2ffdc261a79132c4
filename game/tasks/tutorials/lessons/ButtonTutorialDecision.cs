namespace GameCore.Gameplay.Tasks;

/// <summary>Waits until one button is pressed.</summary>
public abstract class ButtonTutorialDecision(
    HighlightTutorialScenario scenario,
    IUnmaskUIService unmaskService,
    BaseButtonUI button,
    IUIRootElement? screen = null)
    : HighlightTutorialDecision(scenario, unmaskService, screen)
{
    protected override void Teach()
    {
        button.OnClicked += Complete;
        Highlight(button.Object);
    }

    protected override void LetGo() => button.OnClicked -= Complete;
}
