namespace GameCore.Gameplay.Breeding;

/// <summary>The horses that have begun to grow and are not yet taken home, by their ids.</summary>
[StoredAs("GameCore.Gameplay.Breeding.GrowingSaveData")]
internal class GrowingSaveData : RootSaveData
{
    public SerializableDictionary<string, HorseGrowingSaveData> GrowingHorses = new();
}
