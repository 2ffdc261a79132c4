namespace GameModules.ResourceSpending;

public sealed class SpendAreasSaveData : RootSaveData
{
    public SerializableDictionary<string, SpendAreaSaveData> AreasSaveData = new();
}
