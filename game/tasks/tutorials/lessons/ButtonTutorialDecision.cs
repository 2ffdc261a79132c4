namespace GameCore.Gameplay.Tasks;

/// <summary>Waits until one button is pressed.</summary>
public abstract class ButtonTutorialDecision(HighlightTutorialScenario scenario, IUnmaskUIService unmaskService, BaseButtonUI button)
    : HighlightTutorialDecision(scenario, unmaskService)
{
    public override void Play()
    {
        button.OnClicked += Complete;
        Highlight(button.Object);
    }

    protected override void LetGo() => button.OnClicked -= Complete;
}
