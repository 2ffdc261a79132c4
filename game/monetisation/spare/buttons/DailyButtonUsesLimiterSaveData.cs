namespace GameCore.Gameplay.Advertisement;

[StoredAs("GameCore.Gameplay.Advertisement.DailyButtonUsesLimiterSaveData")]
internal sealed class DailyButtonUsesLimiterSaveData : RootSaveData
{
    /// <summary>The day in UTC, as in 2026-01-31.</summary>
    public string Date = "";

    public int Uses;
}
