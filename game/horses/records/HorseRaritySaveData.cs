/*
 * Stores a horse's progress and rarity, starting at level 1 with one star.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseRaritySaveData")]
public class HorseRaritySaveData
{
    public int Level = 1;
    public long TotalExperience;
    public Rarity Rarity;
    public int Stars = 1;
}
