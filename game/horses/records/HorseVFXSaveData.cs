/*
 * Stores the effects of one horse, an empty list for none.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseVFXSaveData")]
public class HorseVFXSaveData
{
    public List<HorseVFXProperty> VFXs = new();
}
