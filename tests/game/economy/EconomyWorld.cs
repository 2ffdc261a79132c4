/*
 * Sets up a test world with the currencies, wallet, income, spending and level services, and a
 * rider to interact with things. The constructor shifts the clock, puts the saves in place,
 * installs the services and lets the caller add its own bindings, and then initializes the
 * services in a fixed order. Tests put components in, advance time with Run or Step, and read
 * results from Saves or the services. Passing the Stored data of one world to the next, with hours
 * added, plays a restart.
 */
using Content.Bench;
using Content.Economy;

/// <summary>A game that consists of its economy alone. It can be killed at the end of any frame and started again from what was stored by then.</summary>
internal sealed class EconomyWorld : IDisposable
{
    /// <summary>
    /// Static, so all worlds share the same currency data; nothing that belongs to one game may be
    /// kept in it.
    /// </summary>
    public static readonly CurrencyData Money = Currency(CurrencyType.Money), Wood = Currency(CurrencyType.Wood), Plank = Currency(CurrencyType.Plank);

    private readonly TestWorld _test;

    public EconomyWorld(Dictionary<string, byte[]>? stored = null, double hoursLater = 0, Action<Container>? bind = null)
    {
        _test = new TestWorld(game =>
        {
            // Shifted before anything else is made, so that the saves and services see the later
            // time from the start. 0.02 hours, for instance, are 72 seconds.
            game.Get<World>().Clock.Shift(TimeSpan.FromHours(hoursLater));
            // Assigned inside the callback because the services bound after it depend on the
            // saves; hence the private setter and the null until then.
            Saves = new FrameSaves(game.Get<World>(), stored ?? []);
            game.BindExisting<ISaveService>(Saves);
            game.BindExisting<ISaveConfiguration>(new SaveConfiguration(new()));
            game.BindExisting<IAudioService>(new NoSound());
            game.BindExisting<ILevelsService>(new OneLevel());
            game.Bind<ISceneFader, OpenFader>();
            game.Bind<SceneLoader>();
            game.BindExisting<LevelUpData>(new() { Levels = [new(1, 5), new(2, 12), new(3, 20)] });
            game.Install(
                new MessagingServiceInstaller(),
                new PoolInstaller(),
                new DeviceInstaller(),
                new OutsideInstaller(),
                new TickServiceInstaller(),
                new TimersInstaller(),
                new ParticleProcessorInstaller(),
                new GameResourcesServiceInstaller { ResourceConfig = new() { Resources = [Money, Wood, Plank] } },
                new ResourceSpendingServiceInstaller(),
                new ProgressControllerInstaller(),
                new IncomeServiceInstaller(),
                new CurrencySpenderInstaller { CurrencySpenderData = EconomyTuning.Spender },
                new StarServiceInstaller { StarParticle = new("Stars", Burst) });
            game.Bind<IPlayerLevelService, PlayerLevelService>();
            // Runs after the standard bindings, so a caller's installers can rely on them.
            bind?.Invoke(game);
        });
        // Initialization waits until the world is complete, since Get goes through the _test
        // field, which is only assigned once its constructor returns. Messaging comes first, and
        // the wallet before the income and spending services.
        Get<IMessagingClient>().Initialize();
        Get<UserTimeTracker>().Initialize();
        Wallet.Initialize();
        Get<IPlayerLevelService>().Initialize();
        Get<IIncomeService>().Initialize();
        Spending.Initialize();
        Rider = new TestRider();
        var rider = _test.Put(Rider, Rider.Interactor);
        // Ties the interactor to the rider, so that the two act as one when tests pass the rider
        // to Interact.
        Rider.Interactor.Bind(Rider);
        // Stands five units from the origin rather than in the middle of what the tests put there.
        rider.Position = new(5, 0, 0);
    }

    public FrameSaves Saves { get; private set; } = null!;
    public TestRider Rider { get; }
    public World World => _test.World;
    public IGameResourcesService Wallet => Get<IGameResourcesService>();
    public IResourceSpendingService Spending => Get<IResourceSpendingService>();

    public T Get<T>() where T : class => _test.Game.Get<T>();

    public SceneObject Put(params Component[] components) => _test.Put(components);

    public void Run(float seconds, float framesASecond = 60) => _test.Run(seconds, framesASecond);

    public void Step() => _test.Step();

    public string[] TakeErrors() => _test.TakeErrors();

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// The item's template is built from the same type as the data, so what flies about always
    /// matches the currency it is counted as. The flags let a player or a collecting assistant pick
    /// it up.
    /// </summary>
    private static CurrencyData Currency(CurrencyType type) => new()
    {
        CurrencyType = type,
        ResourceItem = new(type.ToString(), one => one.Add(new ResourceItem
        {
            CurrencyType = type, AnimationData = new(), InteractionEntityType = InteractionEntityType.Player | InteractionEntityType.CollectAssistant,
        })),
    };

    /// <summary>
    /// The emitter waits to be started instead of playing as soon as it is created, as the pooled
    /// particle holds it for later use.
    /// </summary>
    private static void Burst(SceneObject one)
    {
        var particles = one.Add(new ParticleEmitter(new() { PlaysAtOnce = false, Lifetime = new(0.8f) }));
        one.Add(new IncomePoolableParticle { Particle = particles });
    }

    internal sealed class TestRider : Component, IInteractionEntity, IMovableObject
    {
        public bool IsMoving { get; set; }

        public Interactor Interactor { get; } = new() { EntityType = InteractionEntityType.Player };
    }
}
