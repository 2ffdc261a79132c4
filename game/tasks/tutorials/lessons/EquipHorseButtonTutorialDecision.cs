namespace GameCore.Gameplay.Tasks;

public sealed class EquipHorseButtonTutorialDecision(EquipHorseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IStablesUI stablesUI)
    : ButtonTutorialDecision(scenario, unmaskService, stablesUI.EquipButton, stablesUI)
{
    protected override bool PassesBlockedButton => true;
}
