namespace GameCore.Gameplay.SpawnPoints;

public interface IPlayerSpawner
{
    /// <summary>Puts the rider where he is to arrive in this scene.</summary>
    IPlayer Spawn(Template template, SceneObject parent);
}
