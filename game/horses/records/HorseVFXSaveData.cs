namespace GameCore.Gameplay.Breeding;

public class HorseVFXSaveData
{
    public List<HorseVFXProperty> VFXs = new();
}
