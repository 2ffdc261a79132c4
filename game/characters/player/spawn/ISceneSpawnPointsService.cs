namespace GameCore.Gameplay.SpawnPoints;

public interface ISceneSpawnPointsService
{
    /// <summary>The point of this name, or else the scene's first one.</summary>
    SceneObject? GetSpawnPoint(string id);
}
