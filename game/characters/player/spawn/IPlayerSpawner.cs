namespace GameCore.Gameplay.SpawnPoints;

internal interface IPlayerSpawner
{
    /// <summary>Puts the rider where he is to arrive in this scene.</summary>
    IPlayer Spawn(Template template, SceneObject parent);
}
