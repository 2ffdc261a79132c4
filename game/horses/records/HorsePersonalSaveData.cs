/*
 * Stores a horse's name, type, age and activity, from which HorseStates derives its situation.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorsePersonalSaveData")]
public class HorsePersonalSaveData
{
    public string Name = "Default";
    public HorseType HorseType = HorseType.Base;
    public GrownStage GrownStage = GrownStage.Child;
    public ActivityStatus ActivityStatus;
}
