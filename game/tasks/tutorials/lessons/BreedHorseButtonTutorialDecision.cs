namespace GameCore.Gameplay.Tasks;

public sealed class BreedHorseButtonTutorialDecision(BreedHorseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IBreedingUI breedingUI)
    : ButtonTutorialDecision(scenario, unmaskService, breedingUI.BreedButton, breedingUI)
{
    private readonly BaseButtonUI _button = breedingUI.BreedButton;

    /// <summary>The light on a button that does not answer would leave no way out.</summary>
    protected override void Teach()
    {
        if (_button.Interactable) base.Teach();
        else Complete();
    }
}
