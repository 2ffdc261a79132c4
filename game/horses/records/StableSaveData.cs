namespace GameCore.Gameplay.Breeding;

/// <summary>Every horse that the player owns. Field order and names are the stored format, here and in all that it holds.</summary>
[StoredAs("GameCore.Gameplay.Breeding.StableSaveData")]
public class StableSaveData : RootSaveData
{
    public string? DefaultHorseUniqueID;
    public SerializableDictionary<string, HorseSaveData> Horses = new();
    public StablesSpotsSaveData StablesSpots = new();
}
