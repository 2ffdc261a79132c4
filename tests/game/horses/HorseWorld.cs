/*
 * Builds a world with messages, stable, experience, rarities, stats and market, for tests that
 * need no more than horses. The constructor puts the saves in first, then the installers, then
 * whatever the caller binds, and only afterwards initialises messages and stable. Derived worlds
 * add their services through that last binding and initialise them in their own constructor. The
 * other members pass calls on to the test world.
 */
using Content.Horses;

/// <summary>A game that consists of its horses alone. What it had stored at the end of its last frame can be handed on to the next.</summary>
internal class HorseWorld : IDisposable
{
    private readonly TestWorld _test;

    public HorseWorld(Dictionary<string, byte[]>? stored = null, Action<Container>? bind = null)
    {
        // Rarities that are not listed here get no multiplier from this table.
        Dictionary<Rarity, float> rareIsDouble = new() { [Rarity.Rare] = 2 };
        _test = new TestWorld(game =>
        {
            // Without stored data the game begins with an empty store of its own.
            Saves = new FrameSaves(game.Get<World>(), stored ?? []);
            game.BindExisting<ISaveService>(Saves);
            game.BindExisting<ISaveConfiguration>(new SaveConfiguration(new()));
            game.Install(
                new MessagingServiceInstaller(),
                new StableServiceInstaller(),
                new ExperienceServiceInstaller(),
                new RarityServiceInstaller { Config = new() { Rarities = HorseRarities.All } },
                new StatServiceInstaller { StatsData = HorseStats.Sets, ModifiersData = HorseStats.Traits, UpgradesData = HorseStats.Gains },
                new StableMarketServiceInstaller { Config = new() { FeedBaseCost = 10, SellBaseCost = 100, RarityMultipliers = rareIsDouble } });
            bind?.Invoke(game);
        });
        Get<IMessagingClient>().Initialize();
        Stable.Initialize();
    }

    /// <summary>
    /// Set while the game is being bound, before any service is initialised, so it is not null once
    /// the constructor is through.
    /// </summary>
    public FrameSaves Saves { get; private set; } = null!;
    public IStableService Stable => Get<IStableService>();
    public World World => _test.World;

    public T Get<T>() where T : class => _test.Game.Get<T>();

    public SceneObject Put(params Component[] components) => _test.Put(components);

    public void Run(float seconds) => _test.Run(seconds);

    public void Step(int frames = 1) => _test.Step(frames);

    public string[] TakeErrors() => _test.TakeErrors();

    /// <summary>Notes the messages of a kind as they come.</summary>
    public void Hear<T>(List<string> heard, Func<T, string> tell) =>
        Get<IMessagingClient>().Subscribe<T>(message => heard.Add(tell(message)), SubscriptionType.Permanent);

    /// <summary>
    /// The stats are the first Common set whatever rarity is passed, so two such horses differ only
    /// in name and rarity.
    /// </summary>
    public static HorseData Horse(string name, HorseRarityData? rarity = null) => new()
    {
        Name = name, RarityData = rarity ?? HorseRarities.Common, StyleData = new(), StatData = HorseStats.Sets.StatsByRarity[Rarity.Common][0],
    };

    public void Dispose() => _test.Dispose();
}
