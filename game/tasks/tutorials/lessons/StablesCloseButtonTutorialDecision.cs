namespace GameCore.Gameplay.Tasks;

public sealed class StablesCloseButtonTutorialDecision(StablesCloseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IStablesUI stablesUI)
    : ButtonTutorialDecision(scenario, unmaskService, stablesUI.CloseButton, stablesUI);
