/// <summary>A place with one area, people who are put into it and out of it, and an ear for what sounds there.</summary>
internal sealed class Workshop : IDisposable
{
    /// <summary>
    /// Well beyond the area, a box of 2 by 2 by 2 at the origin, so a visitor put here is outside.
    /// </summary>
    private static readonly Vector3 Away = new(20, 0, 0);

    private readonly TestWorld _test;
    private readonly SceneObject _root;
    private readonly ActorInteractablePlace _place;

    /// <summary>
    /// The caller's bindings come last, when the common services are there, so they can look these
    /// up. Sounds already exists, as its initialiser runs before this body.
    /// </summary>
    public Workshop(Action<Container>? bind = null)
    {
        _test = new(game =>
        {
            new MessagingServiceInstaller().Install(game);
            new PoolInstaller().Install(game);
            game.BindExisting<IAudioService>(Sounds);
            game.BindExisting(new LiquidSettingData(new Dictionary<LiquidType, ItemFilter> { [LiquidType.Water] = new() }));
            bind?.Invoke(game);
        });
        _root = _test.Put();
        _place = Put(new ActorInteractablePlace { ActorHolder = new ActorHolder() });
        Area = Put(new InteractableArea { InteractionEntityType = InteractionEntityType.All }, new Trigger { Shape = Shape.Box(2, 2, 2) });
    }

    public InteractableArea Area { get; }
    public Ear Sounds { get; } = new();

    /// <summary>How often a chain of <see cref="Chain"/> has come to its end.</summary>
    public int Completed { get; private set; }

    /// <summary>
    /// Makes a new object for each call, with the companions added before the component itself. The
    /// component is returned, so a test can keep it while building.
    /// </summary>
    public T Put<T>(T component, params Component[] beside) where T : Component
    {
        _root.Add(new SceneObject("Part").With([.. beside, component]));
        return component;
    }

    public ItemHolder Shelf(int slots = 3) => Visitor.Stack(_root, slots);

    /// <summary>A bar as it hangs over a place, with a filling and an icon.</summary>
    public InteractionProgressBarWUI Bar() => Put(new InteractionProgressBarWUI
    {
        Content = Thing(), FillBar = Put(new Image(), new Rectangle()), Icon = Put(new Image(), new Rectangle()),
    });

    public T Get<T>() where T : class => _test.Game.Get<T>();

    public SceneObject Thing() => _root.AddChild("Thing");

    /// <summary>
    /// The chain is bound to the place but not started. All chains made here count into the one
    /// Completed, so a test with several of them reads their sum.
    /// </summary>
    public InteractionChain Chain(params InteractionBehaviorBase[] steps)
    {
        var chain = new InteractionChain(steps);
        chain.Initialize(_place);
        chain.OnCompleted += () => Completed++;
        return chain;
    }

    /// <summary>Stands outside of the area, with these things in his hands.</summary>
    public Visitor Somebody(params ItemData[] carried)
    {
        var visitor = Visitor.Put(_root, Away).Get<Visitor>();
        foreach (var kind in carried) visitor.ItemHolder.Add(Item(kind));
        return visitor;
    }

    public IItem Item(ItemData kind) => Item(new Template(kind.UniqueID, one => one.Add(new Item { ItemData = kind })));

    public IItem Item(Template template) => _test.Game.Get<IPoolService>().Spawn<IItem>(template);

    public void Enter(Visitor visitor, float andStay) => Move(visitor, Vector3.Zero, andStay);

    public void Leave(Visitor visitor, float andWait = 0.1f) => Move(visitor, Away, andWait);

    public void Run(float seconds) => _test.Run(seconds);

    public void Dispose() => _test.Dispose();

    /// <summary>
    /// The visitor jumps to the spot without crossing the space between, and the time run
    /// afterwards is what lets areas and triggers respond.
    /// </summary>
    private void Move(Visitor visitor, Vector3 to, float seconds)
    {
        visitor.Object.Position = to;
        Run(seconds);
    }

    /// <summary>
    /// A sound stays in the list from Play until Stop and does not end by itself, so Count tells
    /// how many are started and not yet stopped.
    /// </summary>
    internal sealed class Ear : IAudioService
    {
        private readonly List<Sound> _playing = [];

        public int Count(AudioData sound) => _playing.Count(one => ReferenceEquals(one.AudioData, sound));

        /// <summary>
        /// Ignores maxCounts and adds an entry for each call, so a caller that starts a sound twice
        /// shows up as a count of 2.
        /// </summary>
        public IAudioPlayer? Play(AudioData audioData, Vector3? worldPosition = null, SceneObject? soundOwner = null, int maxCounts = -1)
        {
            _playing.Add(new(audioData));
            return _playing[^1];
        }

        /// <summary>
        /// Takes only players handed out by Play, as the cast fails for others. The entry is found
        /// by reference, so of two players with the same data just the given one ends.
        /// </summary>
        public void Stop(IAudioPlayer audioPlayer) => _playing.Remove((Sound)audioPlayer);

        public void Initialize() { }
        public void GameSoundsOff() { }
        public void GameSoundsOn() { }
        public void SetMusicVolume(float value) { }
        public void SetSoundsVolume(float value) { }
        public void PlayMusic(AudioData audioData, int channel = 0) { }
        public void StopMusic(int channel = 0) { }

        private sealed class Sound(AudioData data) : IAudioPlayer
        {
            public AudioData AudioData => data;
            public float Volume { get; set; }
            public event Action<IAudioPlayer>? OnStopped { add { } remove { } }
        }
    }
}
