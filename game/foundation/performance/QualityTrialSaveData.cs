namespace Kestrum.Modules.AdaptivePerformance;

[StoredAs("Kestrum.Modules.AdaptivePerformance.QualityTrialSaveData")]
internal sealed class QualityTrialSaveData : RootSaveData
{
    /// <summary>The level was only lowered because that made the game quicker. Earlier versions did not ask.</summary>
    public bool IsTried;
}
