namespace GameCore.Gameplay.Breeding;

/// <summary>Who stands in each pen, by the id of the pen.</summary>
[StoredAs("GameCore.Gameplay.Breeding.BreedingSaveData")]
public class BreedingSaveData : RootSaveData
{
    public SerializableDictionary<string, BreedingSpotSaveData> BreedingSpots = new();
}
