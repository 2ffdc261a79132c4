namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.SpendAreasSaveData")]
public sealed class SpendAreasSaveData : RootSaveData
{
    public SerializableDictionary<string, SpendAreaSaveData> AreasSaveData = new();
}
