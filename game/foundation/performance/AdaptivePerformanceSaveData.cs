namespace Kestrum.Modules.AdaptivePerformance;

[StoredAs("Kestrum.Modules.AdaptivePerformance.AdaptivePerformanceSaveData")]
internal sealed class AdaptivePerformanceSaveData : RootSaveData
{
    /// <summary>The game may lower its quality by itself.</summary>
    public bool AutoQualitySettings = true;

    /// <summary>The level that was used last.</summary>
    public int QualitySettings = 2;

    /// <summary>The level was only lowered because that made the game quicker. Earlier versions did not ask.</summary>
    public bool IsTried;
}
