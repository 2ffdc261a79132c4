namespace Kestrum.Modules.Levels;

[StoredAs("Kestrum.Modules.Levels.LevelsSaveData")]
internal sealed class LevelsSaveData : RootSaveData
{
    /// <summary>The opening comic has been started once.</summary>
    public bool IsShowedComics;

    /// <summary>Where the rider is to stand in the scene that loads next.</summary>
    public string PlayerSpawnPoint = "Default";

    public string LastCheckpointScene = "";
}
