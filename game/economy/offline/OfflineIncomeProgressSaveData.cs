namespace GameCore.Gameplay.Currency;

[StoredAs("GameCore.Gameplay.Currency.OfflineIncomeProgressSaveData")]
internal sealed class OfflineIncomeProgressSaveData : RootSaveData
{
    public SerializableDictionary<string, OfflineIncomeProgressEntry> Entries = new();

    /// <summary>Up to when each scene has been paid, in ticks of UTC.</summary>
    public SerializableDictionary<string, long> SceneLastProcessTimes = new();
}
