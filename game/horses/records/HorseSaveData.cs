/*
 * Gathers the stored parts of one horse. Its UniqueID repeats its key in the stable, and
 * StableMender sets it from that key on loading.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseSaveData")]
public class HorseSaveData
{
    public string UniqueID = "";
    public HorsePersonalSaveData Personal = new();
    public HorseRaritySaveData Rarity = new();
    public HorseStatSaveData Stat = new();
    public HorseMaterialSaveData Material = new();
    public HorseMeshSaveData Mesh = new();
    public HorseAccessorySaveData Accessory = new();
    public HorseVFXSaveData VFX = new();
    public HorseTimeSaveData Time = new();
}
