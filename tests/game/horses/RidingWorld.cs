/*
 * Builds a meadow from the real horse services and silent stubs, so that tests can choose, fetch
 * and ride a horse without a screen. The constructor makes the bindings, then the rider, the home
 * and the spot, and initialises player, spot and hub in that order. Tests move time on with Step,
 * Hang or Run, the last two holding the shared stick meanwhile, and read the outcome from Player,
 * Spot, Hub, Offer and Stable. Mount builds on GoToHorse, since the player has to be near the home
 * to get on. The inner game owns the world and is ended by Dispose.
 */
using Content.Art.Horses;
using Content.Art.People;
using Content.Horses;

/// <summary>A meadow with a rider, a spot where the first horse is chosen, and a home for it.</summary>
internal sealed class RidingWorld : IDisposable
{
    private readonly HorseWorld _game;
    /// <summary>
    /// Field initialisers run before the constructor body, so the binding below hands out this very
    /// stick, which Hang and Run then move.
    /// </summary>
    private readonly Stick _stick = new();

    public RidingWorld(Dictionary<string, byte[]>? stored = null, IUIChainService? screens = null)
    {
        _game = new HorseWorld(stored, game =>
        {
            new PoolInstaller().Install(game);
            BindLooks(game);
            game.Bind<IHorseFactory, HorseFactory>();
            game.BindExisting<IInputProvider>(_stick);
            game.BindExisting(Silent.Of<ICameraController>());
            game.BindExisting(Silent.Of<IBreakableToolFactory>());
            game.BindExisting(Silent.Of<IToolService>());
            game.BindExisting(Silent.Of<IPlayerLevelService>());
            game.BindExisting(Silent.Of<IHapticService>());
            game.BindExisting(Silent.Of<IAudioService>());
            game.BindExisting(Silent.Of<IResourceDropperService>());
            game.BindExisting(screens ?? Silent.Of<IUIChainService>());
            game.Bind<SteeringHolds>();
            game.Bind<Spotlight>();
            // The player is looked up only when something asks for it: the property is still null
            // while the bindings are made and is set further down in the constructor. Resolving it
            // during the set-up of the container would yield null.
            game.BindMade(_ => Player!).As<IPlayer>();
            game.BindMade(_ => Player!.Intent);
            game.Bind<Sayings>();
        });
        // Listens before anything is initialised, so that an offer made during the set-up is
        // caught too. Only the latest offer is kept.
        _game.Get<IMessagingClient>().Subscribe<ShowHorseSelectionUIMessage>(message => Offer = message, SubscriptionType.Permanent);
        Player = _game.World.Lasting.Add(Rider()).Get<Player>();
        Player.Initialize();
        var home = new SceneObject("Home") { LocalPosition = new(0, 0, 6) };
        var spot = new SceneObject("Spot") { LocalPosition = new(0, 0, 2.5f) };
        var area = new SceneObject("Area");
        spot.Add(area).Add(new Trigger { Shape = Shape.Cylinder(1, 2) });
        // The only condition is Hay, which is not passed until a test calls Hay.Arrive. The
        // purchase area asks for the entity type Player, the same that the rider's Interactor
        // carries.
        Spot = spot.Add(new HorsePurchaseSpot
        {
            UniqueID = "first",
            Horses = [HorseWorld.Horse("Mary")],
            Seat = spot.AddChild("Seat"),
            ConditionExecutor = spot.Add(new ConditionExecutor { Conditions = [Hay] }),
            InteractableAreaPurchase = area.Add(new InteractableArea { InteractionEntityType = InteractionEntityType.Player }),
            InteractableAreaHolder = spot.AddChild("Closed").Add(new InteractableArea()),
        });
        _game.World.Lasting.Add(home);
        _game.World.Lasting.Add(spot);
        Hub = _game.Put(new MountHub { RidingHorseActorTemplate = Templates.Riding, WorldHolder = home }).Get<MountHub>();
        Spot.Initialize();
        Hub.Initialize();
    }

    public HorseTemplates Templates { get; } = new(new("Figure", Figure));
    public Player Player { get; }
    public HorsePurchaseSpot Spot { get; }
    public Gate Hay { get; } = new();
    public MountHub Hub { get; }
    public ShowHorseSelectionUIMessage? Offer { get; private set; }
    public World World => _game.World;
    public IStableService Stable => _game.Stable;
    public Dictionary<string, byte[]> Stored => _game.Saves.Stored;

    public T Get<T>() where T : class => _game.Get<T>();

    public void Step(int frames = 1) => _game.Step(frames);

    /// <summary>Gives the player a horse, and lets them come to it once it stands there.</summary>
    public void GoToHorse()
    {
        const int Arriving = 4; // frames
        // AddHorse returns the id of the new horse, and that id is what makes her the default one
        // to ride.
        Stable.ChangeDefaultHorse(Stable.AddHorse(HorseWorld.Horse("Mary")));
        Step(Arriving);
        // The home lies at z 6, so he stands 0.4 to the side and 0.6 short of it, about 0.72 away.
        Player.Transform.Place(new(0.4f, 0, 5.4f), Quaternion.Identity); // he looks at it
    }

    /// <summary>Gives the player a horse, lets them come to it, and they get on.</summary>
    public RidingHorseActor Mount()
    {
        GoToHorse();
        Run(5);
        // Null in spite of its type if the five seconds were not enough to get on, which a caller
        // notices only when using it.
        return Hub.RidingHorseActor!;
    }

    /// <summary>One frame that takes as long as all this.</summary>
    public void Hang(float seconds, Vector2 stick = default)
    {
        _stick.Axes = stick;
        // Goes to the world directly, so the whole time is a single step: Hang(2) is one frame of
        // two seconds.
        _game.World.Step(seconds);
        _stick.Axes = default;
    }

    public void Run(float seconds, Vector2 stick = default)
    {
        _stick.Axes = stick;
        _game.Run(seconds);
        // Let go again, or the player would go on walking in a later Step, which leaves the axes
        // as they are.
        _stick.Axes = default;
    }

    public void Dispose() => _game.Dispose();

    /// <summary>Looks without any pieces.</summary>
    public static void BindLooks(Container game)
    {
        new HorseStyleGeneratorServiceInstaller().Install(game);
        // The pools get no assets but the one for finery, which knows daisies and stars, both with
        // templates that build nothing. The world must be bound already, as its log is taken from
        // the container here.
        game.BindExisting<HorseStyleGeneratorConfig>(new()
        {
            TexturePoolContainer = new(new(null), new(null), new(null)),
            MeshPoolContainer = new(new(game.Get<World>().Log, null)),
            HorseAccessoriesPool = new(null),
            VFXsPool = new(null),
            FineryPool = new(null, from fashion in (string[])["daisies", "stars"]
                                   select new HorseAccessoryAsset
                                   {
                                       AssetID = fashion,
                                       AccessoryTemplate = new(fashion, static _ => { }),
                                   }),
        });
    }

    /// <summary>
    /// Recipe for the horse template given to Templates: an animator on the object itself, and one
    /// child with a bare view for each of the three parts.
    /// </summary>
    public static void Figure(SceneObject one)
    {
        one.Add(new Animator(new HorseSkeleton(), HorseMoves.Layer));
        foreach (var part in (string[])["Body", "Hair", "Saddle"]) one.AddChild(part).Add(new FigureView());
    }

    /// <summary>
    /// Trigger, Interactor and item detector sit together on the Touch child, apart from the body.
    /// </summary>
    private static SceneObject Rider()
    {
        var rider = new SceneObject("Rider");
        rider.AddChild("Figure").Add(new Animator(new PersonSkeleton(), PersonMoves.Layers));
        rider.Add(new CharacterBody());
        rider.Add(new Intent());
        rider.Add(new PlayerMovementController { Data = new() { MoveSpeed = 4 } });
        rider.Add(new AnimationEventsHandler());
        var hands = rider.AddChild("Hands").Add(new ItemHolder());
        var touch = rider.AddChild("Touch");
        touch.Add(new Trigger { Shape = Shape.Cylinder(0.3f, 1.6f) });
        rider.Add(new Player
        {
            Animator = rider.Add(new CharacterAnimatorController()),
            IkController = rider.Add(new PlayerIKController()),
            CameraTarget = rider,
            Interactor = touch.Add(new Interactor { EntityType = InteractionEntityType.Player }),
            FootstepController = rider.Add(new CharacterFootstepController()),
            BreakableController = rider.Add(new BreakableController
            {
                HandSocket = rider,
                ItemHolderWithTool = hands.Object.Add(new CharacterItemHolderWithTool()),
                BreakableItemDetector = touch.Add(new BreakableItemDetector { DetectionStrategy = touch.Add(new DetectionCharacterMove { Radius = 1 }) }),
            }),
        });
        return rider;
    }

    /// <summary>What the spot waits for.</summary>
    internal sealed class Gate : ICondition
    {
        public bool IsPassed { get; private set; }

        public event Action<ICondition>? OnPassed;

        public void Arrive()
        {
            // Set before the event is raised, so a listener that asks for it during the call
            // already gets true. Reset does nothing, so the gate stays passed.
            IsPassed = true;
            OnPassed?.Invoke(this);
        }

        public void Run() { }

        public void Reset() { }
    }

    private sealed class Stick : IInputProvider
    {
        public Vector2 Axes { get; set; }

        public void Enable() { }

        public void Disable() { }

        /// <summary>
        /// Any name other than Horizontal yields Y.
        /// </summary>
        public float GetAxis(string name) => name == "Horizontal" ? Axes.X : Axes.Y;
    }
}
