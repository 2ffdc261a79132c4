namespace GameCore.Gameplay.Breeding;

public class StablesSpotsSaveData
{
    public int SpotsMaxCount = 2;
    public SpecialSpotState SpecialSpotState;
}
