namespace GameCore.Gameplay.SpawnPoints;

/// <summary>Where riders can arrive in a scene. There is at least one point.</summary>
public sealed class SceneSpawnPointsService : Component, ISceneSpawnPointsService
{
    public required IReadOnlyList<PointEntry> Points { get; init; }

    public SceneObject? GetSpawnPoint(string id) => (Points.FirstOrDefault(entry => entry.Id == id) ?? Points[0]).Point;
}
