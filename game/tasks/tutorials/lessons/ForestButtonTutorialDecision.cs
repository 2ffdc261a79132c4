namespace GameCore.Gameplay.Tasks;

public sealed class ForestButtonTutorialDecision(ForestButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud)
    : ButtonTutorialDecision(scenario, unmaskService, hud.ForestButton);
