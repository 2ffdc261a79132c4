namespace GameCore.Gameplay.SpawnPoints;

public sealed class PlayerSpawner(Container container, ISceneSpawnPointsService points, ISaveService saves) : IPlayerSpawner
{
    private const string Usual = "Default";

    public IPlayer Spawn(Template template, SceneObject parent)
    {
        var levels = saves.Load<LevelsSaveData>(Constants.SAVE_KEY);
        var point = points.GetSpawnPoint(string.IsNullOrEmpty(levels.PlayerSpawnPoint) ? Usual : levels.PlayerSpawnPoint);
        var player = template.Build(parent);
        player.Place(point?.Position ?? default, point?.Rotation ?? Quaternion.Identity);
        player.Enter(container);
        levels.PlayerSpawnPoint = Usual; // it counts for one arrival
        saves.Save(Constants.SAVE_KEY, levels);
        return player.Get<IPlayer>();
    }
}
