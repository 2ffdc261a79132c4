namespace GameCore.Gameplay.Tasks;

public sealed class StablesCollectionButtonTutorialDecision(StablesCollectionButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud)
    : ButtonTutorialDecision(scenario, unmaskService, hud.StablesCollectionButton);
