namespace GameCore.Gameplay.SpawnPoints;

/// <summary>What the rider has with him, by the names of the goods: they end with their scene, and are made anew in the next one.</summary>
[StoredAs("GameCore.Gameplay.SpawnPoints.LuggageSaveData")]
public sealed class LuggageSaveData : RootSaveData
{
    public const string Key = "luggage";

    public List<string> Carried = [];

    /// <summary>What he has put down in each scene until he leaves it.</summary>
    public SerializableDictionary<string, List<string>> PutDown = new();
}
