/*
 * Lights the HUD's map button and completes when it is clicked.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class GlobalMapButtonTutorialDecision(GlobalMapButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud)
    : ButtonTutorialDecision(scenario, unmaskService, hud.GlobalMapButton);
