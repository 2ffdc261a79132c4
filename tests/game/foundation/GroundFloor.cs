/// <summary>A world with the services that everything else stands on, started.</summary>
public sealed class GroundFloor : IDisposable
{
    /// <summary>
    /// The data folder is bound before the installers run. What bind does comes after them but
    /// before anything is started, so a caller can add bindings or change the world's clock in
    /// time.
    /// </summary>
    public GroundFloor(string? data = null, Action<Container>? bind = null)
    {
        Test = new TestWorld(game =>
        {
            if (data != null) game.BindExisting(new Host { DataFolder = data });
            game.Install(
                new MessagingServiceInstaller(),
                new SaveServiceInstaller(),
                new TickServiceInstaller(),
                new TimersInstaller(),
                new PoolInstaller(),
                new OutsideInstaller(),
                new DeviceInstaller());
            bind?.Invoke(game);
        });
        // Starting comes last, so that a clock shifted or a network taken away in bind is already
        // so when the time tracker begins.
        Get<IMessagingClient>().Initialize();
        Get<UserTimeTracker>().Initialize();
    }

    /// <summary>With two empty scenes to travel between.</summary>
    public static GroundFloor WithLevels(string? data = null)
    {
        var ground = new GroundFloor(data, game =>
        {
            game.BindExisting(Silent.Of<IComicsService>());
            game.Bind<ISceneFader, OpenFader>();
            new LevelsInstaller { LevelsConfiguration = new() { StartScene = "Ranch", CheckpointScenes = ["Ranch", "Forest"] } }.Install(game);
        });
        // Both scenes are made known before the loader and the levels service start, since the
        // configuration names them as start scene and checkpoints.
        ground.Know("Ranch");
        ground.Know("Forest");
        ground.Get<SceneLoader>().Initialize();
        ground.Get<ILevelsService>().Initialize();
        ground.Get<ApplicationStateMachine>().Initialize();
        return ground;
    }

    public TestWorld Test { get; }
    public World World => Test.World;

    public T Get<T>() where T : class => Test.Game.Get<T>();

    public void Know(string scene) => World.Scenes.Know(new Empty(scene));

    /// <summary>Goes to an empty scene and gives its message client.</summary>
    public IMessagingClient Enter(string scene)
    {
        // A name is made known only on its first entry, so a test can enter the same scene again
        // and again.
        if (!World.Scenes.Knows(scene)) Know(scene);
        World.Scenes.Load(scene);
        // The current scene is read after two frames, which give the load time to put the new one
        // in place of the old.
        Test.Step(2);
        return World.Scenes.Current!.Container.Get<IMessagingClient>();
    }

    public void Dispose() => Test.Dispose();

    private sealed class Empty(string name) : ScenePlan(name)
    {
        public override void Build(Container container, SceneObject root) => new LocalMessagingClientInstaller().Install(container);
    }
}
