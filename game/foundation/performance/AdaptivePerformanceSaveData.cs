namespace Kestrum.Modules.AdaptivePerformance;

[StoredAs("Kestrum.Modules.AdaptivePerformance.AdaptivePerformanceSaveData")]
internal sealed class AdaptivePerformanceSaveData : RootSaveData
{
    /// <summary>The game may lower its quality by itself.</summary>
    public bool AutoQualitySettings = true;

    /// <summary>The level that was used last.</summary>
    public int QualitySettings = 2;
}
