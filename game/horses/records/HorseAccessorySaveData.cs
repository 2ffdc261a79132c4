/*
 * Stores the accessories of one horse, an empty list for none.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseAccessorySaveData")]
public class HorseAccessorySaveData
{
    public List<HorseAccessoryProperty> Accessories = new();
}
