/// <summary>A clearing with three bushes of two stages, 40 health each. Like the game it can be killed, and come back later.</summary>
internal sealed class BreakableWorld : IDisposable
{
    public const string Group = "clearing";

    /// <summary>
    /// Owned by this world: it is made in the constructor and disposed in Dispose.
    /// </summary>
    private readonly EconomyWorld _game;

    /// <summary>
    /// Reads the stored saves of the world before, which may still be running, and starts
    /// hoursLater after it. Without one it starts with no saves.
    /// </summary>
    public BreakableWorld(
        BreakableWorld? before = null,
        double hoursLater = 0,
        bool growsBack = false,
        int level = 1,
        Func<SceneObject, MonoCommand>? command = null,
        Template? signs = null)
    {
        _game = new EconomyWorld(before?._game.Saves.Stored, hoursLater, game =>
        {
            game.Bind<IResourceDropperService, ResourceDropperService>();
            game.BindExisting(Silent.Of<ITaskService>());
            // Looks and Rider can be used here because property initializers run before the
            // constructor body.
            game.BindExisting(Silent.Of<ICameraController>(heard: Looks.Add));
            game.BindExisting(Standing.At<IPlayer>(Rider));
            game.Bind<Provisions>();
            game.BindExisting(new BreakableGroupInitializerData("wood:zone"));
        });
        // The stages are bounded in percent of health. With 40 health, 21 left is 52.5 percent and
        // 20 left is 50, so whole numbers never fall between 50 and 51.
        var stages = new DestructionSequenceData([new(new([], []), 51, 100), new(new([], []), 0, 50)]);
        var loot = new StageResource(
            new() { CurrencyType = CurrencyType.Money, ResourceParticle = new("Burst", Burst) },
            new() { Count = 2, IncomePerItem = 5 });
        // The loot hangs on stage 1, the last one, so a bush pays 2 * 5 = 10 when it breaks and
        // nothing on leaving the first stage.
        var kind = new BreakableItemData { Name = "bush", Level = level, Health = 40, DestructionSequenceData = stages, Resources = [new(1, loot)] };
        var zone = new SceneObject("Zone");
        var group = zone.AddChild("Clearing");
        Clearing = group.Add(new BreakableGroup { GroupData = new(Group), IsRestored = growsBack });
        group.Add(new Count(() => Commands++));
        // The command is made before the zone is initialized, and sits on the clearing's own
        // object. The factory gets the zone, so what it builds can stand outside the clearing.
        if (command != null) group.Add(command(zone));
        for (var i = 0; i < 3; i++) Put(group, kind, i, signs);
        Zone = zone.Add(new BreakableGroupInitializer { InitializerData = new("wood:zone") });
        _game.World.Lasting.Add(zone);
        // The whole tree, bushes and commands included, must stand before the zone is initialized
        // and run.
        Zone.Initialize();
        Zone.Run();
    }

    public SceneObject Rider { get; } = new("Rider");
    public BreakableGroup Clearing { get; }
    public BreakableGroupInitializer Zone { get; }

    /// <summary>What the camera was asked for.</summary>
    public List<object?[]> Looks { get; } = [];

    public int Commands { get; private set; }

    public IReadOnlyList<BreakableItem> Bushes => Clearing.Items;
    public PlaceValueNumberInt Money => _game.Wallet.GetCount(CurrencyType.Money);

    /// <summary>
    /// Plays a whole blow: Hit is what watchers such as FocusCameraOnHit answer, DamageReceive
    /// takes the health. Damage may exceed what is left, and the bush may already be broken.
    /// </summary>
    public void Hit(int bush, int damage)
    {
        Bushes[bush].Hit();
        Bushes[bush].DamageReceive(damage, BreakableToolDamageType.Base);
    }

    public void Put(params Component[] components) => _game.Put(components);

    public T Get<T>() where T : class => _game.Get<T>();

    public void Run(float seconds) => _game.Run(seconds);

    public void Dispose() => _game.Dispose();

    private static void Put(SceneObject group, BreakableItemData kind, int number, Template? signs)
    {
        var bush = group.AddChild("Bush");
        // The ids are the same in each world, which is how a later world finds the saved health of
        // each bush. ShakePivot is the bush's own object, so shaking or falling moves the bush
        // itself.
        bush.Add(new BreakableItem
        {
            UniqueID = $"bush_{number}",
            Data = kind,
            Renderers = [bush.Add(new View())],
            ShakePivot = bush,
            UITemplate = signs,
            Modules =
            [
                bush.Add(new BreakableItemDecalModule { DecalRenderers = [bush.AddChild("Shade").Add(new View())] }),
                bush.Add(new BreakableItemShineModule { ShineModel = bush.AddChild("Shine").Off() }),
            ],
            Trigger = bush.Add(new Trigger { Layer = BreakableLayers.Item, Mask = 0 }),
        });
    }

    private static void Burst(SceneObject one) =>
        one.Add(new IncomePoolableParticle { Particle = one.Add(new ParticleEmitter(new() { PlaysAtOnce = false, Lifetime = new(0.5f) })) });

    /// <summary>
    /// Counts how often the clearing runs its commands; tests read the sum from Commands.
    /// </summary>
    private sealed class Count(Action execute) : MonoCommand
    {
        public override void Execute() => execute();
    }
}
