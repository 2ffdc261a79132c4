/*
 * Lights the equip button only when the stables show a new mount; otherwise the lesson completes
 * without a light.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class EquipHorseButtonTutorialDecision(EquipHorseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IStablesUI stablesUI)
    : ButtonTutorialDecision(scenario, unmaskService, stablesUI.EquipButton, stablesUI)
{
    /// <summary>His own horse he knows how to call.</summary>
    protected override void Teach()
    {
        if (stablesUI.ShowsNewMount) base.Teach();
        else Complete();
    }
}
