namespace GameCore.Gameplay.Breeding;

public class HorsePersonalSaveData
{
    public string Name = "Default";
    public HorseType HorseType = HorseType.Base;
    public GrownStage GrownStage = GrownStage.Child;
    public ActivityStatus ActivityStatus;
}
