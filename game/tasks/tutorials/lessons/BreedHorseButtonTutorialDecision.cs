/*
 * Lights the breed button once its screen shows; a blocked button completes the lesson at once.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class BreedHorseButtonTutorialDecision(BreedHorseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IBreedingUI breedingUI)
    : ButtonTutorialDecision(scenario, unmaskService, breedingUI.BreedButton, breedingUI)
{
    protected override bool PassesBlockedButton => true;
}
