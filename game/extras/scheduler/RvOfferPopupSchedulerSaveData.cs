namespace GameCore.Gameplay.Advertisement;

[StoredAs("GameCore.Gameplay.Advertisement.RvOfferPopupScheduler.RvOfferPopupSchedulerSaveData")]
public sealed class RvOfferPopupSchedulerSaveData : RootSaveData
{
    public const string SaveKey = "RvOfferPopupScheduler";

    /// <summary>The windows that have come with their missions, and never do so again.</summary>
    public List<string> FiredByTask = [];

    /// <summary>Names of windows, each with its weight at the same index.</summary>
    public List<string> WeightKeys = [];

    public List<float> WeightValues = [];

    public float WeightOf(RvOfferPopupEntry entry) => WeightValues[Know(entry)];

    public void Decay(RvOfferPopupEntry entry, float factor) => WeightValues[Know(entry)] *= factor;

    /// <summary>Where its weight is. One that has none yet gets its first.</summary>
    public int Know(RvOfferPopupEntry entry)
    {
        if (!WeightKeys.Contains(entry.Key)) WeightKeys.Add(entry.Key);
        while (WeightValues.Count < WeightKeys.Count) WeightValues.Add(entry.StartWeight);
        return WeightKeys.IndexOf(entry.Key);
    }
}
