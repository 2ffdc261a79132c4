/*
 * Hands the HUD's shop button to the base class as its target.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class ShopButtonTutorialDecision(ShopButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud)
    : ButtonTutorialDecision(scenario, unmaskService, hud.ShopButton);
