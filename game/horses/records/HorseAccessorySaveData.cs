namespace GameCore.Gameplay.Breeding;

public class HorseAccessorySaveData
{
    public List<HorseAccessoryProperty> Accessories = new();
}
