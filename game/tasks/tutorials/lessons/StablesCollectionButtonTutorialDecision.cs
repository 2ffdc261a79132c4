/*
 * Points at the HUD's stables collection button, but completes at once, skipping the base lesson,
 * when stablesUI.IsKnown is true.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class StablesCollectionButtonTutorialDecision(
    StablesCollectionButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud, IStablesUI stablesUI)
    : ButtonTutorialDecision(scenario, unmaskService, hud.StablesCollectionButton)
{
    protected override void Teach()
    {
        if (stablesUI.IsKnown) Complete();
        else base.Teach();
    }
}
