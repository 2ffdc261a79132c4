using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>
/// Everything that lives in one running game, and the frame that moves it. It knows no window: the same frames run on a
/// screen, in a test and in a play without a picture. A restart throws the whole world away and makes a new one.
/// </summary>
public sealed class World : IDisposable
{
    private const int LookSalt = 0x5EED_1007;

    private readonly List<SceneObject> _doomed = [];
    private readonly SynchronizationContext? _before = SynchronizationContext.Current;
    private bool _isDisposed;

    public World(Container game, Log log, Clock? clock = null, int seed = 0)
    {
        Container = game;
        Log = log;
        Clock = clock ?? new Clock();
        Seed(seed);
        Frame = new Frame(log);
        Census = new Census(this);
        Steps = new Steps(this);
        Routines = new Routines(this);
        Tweens = new Tweens(this);
        Scenes = new Scenes(this);
        Space = new Space(this);
        Views = new Views(this);
        Animators = new Animators(this);
        Interface = new Interface(this);
        Root = new SceneObject("World");
        Root.BeRoot(this);
        game.BindExisting(this);
        Root.Enter(game);
        Lasting = Root.AddChild("Lasting");
        if (_before is not MainThread) SynchronizationContext.SetSynchronizationContext(Routines.MainThread); // a studio leaves awaited work to its game
    }

    public Container Container { get; }
    public Log Log { get; }
    public Clock Clock { get; }
    public Presence Presence { get; } = new();
    public Input Input { get; } = new();
    public Frame Frame { get; }
    public Routines Routines { get; }
    public Tweens Tweens { get; }
    public Scenes Scenes { get; }
    public Space Space { get; }

    /// <summary>What can be seen.</summary>
    public Views Views { get; }

    internal Animators Animators { get; }
    public Interface Interface { get; }

    /// <summary>For all that decides how the game goes on, so that a seed repeats a whole game.</summary>
    public Random Chance { get; private set; }

    /// <summary>For what is only seen or heard. One more spark or another sound then leaves a seed's story as it was.</summary>
    public Random LookChance { get; private set; }

    public SceneObject Root { get; }

    /// <summary>What hangs here outlives the scenes.</summary>
    public SceneObject Lasting { get; }

    internal Steps Steps { get; }
    internal Census Census { get; }

    [MemberNotNull(nameof(Chance), nameof(LookChance))]
    public void Seed(int seed)
    {
        Chance = new Random(seed);
        LookChance = new Random(seed ^ LookSalt);
    }

    /// <summary>One frame that took this long in real time.</summary>
    public void Step(float seconds)
    {
        Clock.Advance(seconds);
        Input.Advance();
        Frame.Run(Phase.Input);
        Frame.Run(Phase.Movement);
        for (var steps = Clock.TakeFixedSteps(); steps > 0; steps--)
        {
            Clock.AdvanceFixed();
            Steps.RunFixed();
            Routines.RunFixed();
            Frame.Run(Phase.Overlaps);
            Tweens.RunFixed(Clock.FixedDelta);
        }
        Frame.RunPosted();
        Frame.Run(Phase.Steps);
        Steps.RunFrame();
        Routines.Run();
        Tweens.Run();
        Frame.Run(Phase.Particles);
        Frame.Run(Phase.Animation);
        Frame.Run(Phase.Screens);
        Steps.RunLate();
        Frame.Run(Phase.Cameras);
        Steps.RunSight();
        Frame.Run(Phase.Layout);
        Frame.Run(Phase.Drawing);
        Routines.RunEndOfFrame();
        BuryDoomed();
        Scenes.Change();
        Frame.Run(Phase.End);
    }

    /// <summary>Every component of a kind that is in the world, inactive ones too, without free copies of pools.</summary>
    public List<T> All<T>() where T : class
    {
        List<T> found = [];
        Root.FindAllInUse(found);
        return found;
    }

    /// <summary>One of them, if need be one that fits. Cheap enough for every frame.</summary>
    public T? Find<T>(Predicate<T>? where = null) where T : class => Census.Find(where);

    /// <summary>An empty world of its own, in which things are photographed that are not to be seen in this one.</summary>
    public World OpenStudio()
    {
        var studio = new World(new Container("studio"), Log);
        studio.Views.PaintLike(Views);
        return studio;
    }

    /// <summary>Ends the game: its objects, then its services. Nothing of it ticks afterwards.</summary>
    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        Scenes.Dispose();
        Root.End();
        if (SynchronizationContext.Current == Routines.MainThread) SynchronizationContext.SetSynchronizationContext(_before);
        Container.Dispose();
    }

    internal void Bury(SceneObject one)
    {
        if (!one.IsDestroyed && !_doomed.Contains(one)) _doomed.Add(one);
    }

    private void BuryDoomed()
    {
        for (var i = 0; i < _doomed.Count; i++) _doomed[i].End(); // an end may doom others
        _doomed.Clear();
    }
}
