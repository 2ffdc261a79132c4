namespace Kestrum.Modules.Levels;

[StoredAs("Kestrum.Modules.Levels.JourneySaveData")]
internal sealed class JourneySaveData : RootSaveData
{
    /// <summary>The scene that was left for this one.</summary>
    public string CameFrom = "";
}
