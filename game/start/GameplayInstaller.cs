/*
 * Registers what a scene's gameplay is made of, partly as types that the container makes and
 * partly as objects and templates handed in through the required properties. The rider is made by
 * a factory that uses the spawner bound just before, and LevelGameplayInitializer later receives
 * him and the bootstrapper through its constructor.
 */
namespace GameCore.Gameplay;

/// <summary>Binds the gameplay of a scene. The rider comes to stand while its parts are being made, before anything starts.</summary>
public sealed class GameplayInstaller : IInstaller
{
    public required Template Player { get; init; }
    public required Template DemolitionTool { get; init; }
    public required Bootstrapper Bootstrapper { get; init; }
    public required SceneSpawnPointsService SpawnPoints { get; init; }

    public void Install(Container container)
    {
        container.Bind<IInputProvider, JoystickInputProvider>().AtOnce();
        container.Bind<CameraInputBlocker>().AtOnce();
        container.Bind<CameraRecall>().AtOnce();
        container.BindExisting<ISceneSpawnPointsService>(SpawnPoints);
        container.Bind<IPlayerSpawner, PlayerSpawner>();
        container.BindMade(scene => scene.Get<IPlayerSpawner>().Spawn(Player, scene.Get<Scene>().Root)).AtOnce();
        // Taken from the spawned rider, so whoever asks for his intent gets that of the same
        // IPlayer.
        container.BindMade(static scene => scene.Get<IPlayer>().Intent);
        container.Bind<IBreakableToolFactory, DemolitionToolFactory>().With(DemolitionTool);
        container.Bind<IHorseFactory, HorseFactory>();
        // Bound as the existing object, because its Initialize looks for parts on and below its
        // own scene object.
        container.BindExisting(Bootstrapper);
        container.Bind<IPurchasableItemFactory, PurchasableItemFactory>();
        container.Bind<ILevelGameplayInitializer, LevelGameplayInitializer>();
    }
}
