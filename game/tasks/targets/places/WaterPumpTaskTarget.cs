/*
 * Each OnCompletePump of a pump with the objective's id adds progress, and the hint leads to that
 * pump's area. Watch and LetGo name the same handler, so the subscription comes off again.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Counts the loads of water that a pump has sent.</summary>
internal sealed class WaterPumpTaskTarget : SceneTaskTarget<WaterPumpObjective, IWaterPump>
{
    protected override bool IsMeant(IWaterPump pump) => pump.UniqueID == Objective.WaterPumpID;

    protected override SceneObject GetPlace(IWaterPump pump) => pump.InteractableArea.Object;

    protected override void Watch(IWaterPump pump) => pump.OnCompletePump += AddProgress;

    protected override void LetGo(IWaterPump pump) => pump.OnCompletePump -= AddProgress;
}
