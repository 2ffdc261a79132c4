namespace Kestrum.Modules.AdaptivePerformance;

[StoredAs("Kestrum.Modules.AdaptivePerformance.QualityTrialSaveData")]
internal sealed class QualityTrialSaveData : RootSaveData
{
    /// <summary>Since the last step down a start has found the level above too slow, so none tries it again.</summary>
    public bool IsAboveTriedInVain;
}
