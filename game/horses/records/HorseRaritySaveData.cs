namespace GameCore.Gameplay.Breeding;

public class HorseRaritySaveData
{
    public int Level = 1;
    public long TotalExperience;
    public Rarity Rarity;
    public int Stars = 1;
}
