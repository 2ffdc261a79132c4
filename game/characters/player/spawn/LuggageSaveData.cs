namespace GameCore.Gameplay.SpawnPoints;

/// <summary>What the rider has with him, by the names of the goods: they end with their scene, and are made anew in the next one.</summary>
[StoredAs("GameCore.Gameplay.SpawnPoints.LuggageSaveData")]
public sealed class LuggageSaveData : RootSaveData
{
    public const string Key = "luggage";

    public List<string> Carried = [];

    /// <summary>What waits for him until he is where it is needed again.</summary>
    public List<string> Behind = [];

    /// <summary>What older games let lie in each scene. It waits with the rest.</summary>
    public SerializableDictionary<string, List<string>> PutDown = new();
}
