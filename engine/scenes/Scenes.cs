namespace Engine;

/// <summary>
/// Loads scenes, one after the other. At a change the old scene's container is disposed while its objects still exist, its
/// objects are destroyed, its end is told once, and only then do the objects of the new one come into being.
/// </summary>
public sealed class Scenes : IDisposable
{
    private readonly World _world;
    private readonly Dictionary<string, ScenePlan> _plans = [];
    private readonly Queue<SceneLoad> _waiting = new();
    private readonly List<Scene> _beside = [], _leaving = [];
    private readonly List<WeakReference> _ended = [];
    private int _lastId;

    internal Scenes(World world) => _world = world;

    public Scene? Current { get; private set; }

    public event Action<Scene>? Loaded, Unloaded;

    /// <summary>A scene ends right after this. All its objects and services are still there.</summary>
    public event Action<Scene>? Unloading;

    /// <summary>The next load has left the queue and begins.</summary>
    public event Action<SceneLoad>? Started;

    public bool IsLoading => _waiting.Count > 0;

    /// <summary>The frame stands still while a scene is prepared, so that a play takes the same frames on every machine.</summary>
    public bool IsInStep { get; set; }

    public void Know(ScenePlan plan) => _plans.Add(plan.Name, plan);

    public bool Knows(string name) => _plans.ContainsKey(name);

    public SceneLoad Load(string name) => Load(name, isBeside: false);

    /// <summary>Brings a scene in beside the one in play. It ends with that one, if not before.</summary>
    public SceneLoad LoadBeside(string name) => Load(name, isBeside: true);

    /// <summary>Ends a scene that was loaded beside the one in play, when the frame is over.</summary>
    public void UnloadBeside(string name) => _leaving.AddRange(_beside.Where(scene => scene.Name == name && !_leaving.Contains(scene)));

    /// <summary>Ends the scene in play, with nothing in its place.</summary>
    public void Dispose() => Unload();

    /// <summary>How many scenes have ended and are still kept in memory by somebody. It takes a full collection.</summary>
    internal int CountRemembered()
    {
        GC.Collect();
        return _ended.Count(static root => root.IsAlive);
    }

    internal void Change()
    {
        foreach (var scene in _leaving) Unload(scene);
        _leaving.Clear();
        if (!_waiting.TryPeek(out var load)) return;
        if (!load.HasStarted) Started?.Invoke(load);
        load.HasStarted = true;
        load.Preparing ??= Prepare(load.Plan);
        if (IsInStep) ((IAsyncResult)load.Preparing).AsyncWaitHandle.WaitOne();
        if (!load.Preparing.IsCompleted) return;
        load.Progress = SceneLoad.Ready;
        if (!load.MayEnter && !load.Preparing.IsFaulted) return;
        LetIn(_waiting.Dequeue());
    }

    private void LetIn(SceneLoad load)
    {
        try
        {
            load.Preparing!.GetAwaiter().GetResult();
            if (!load.IsBeside) Unload();
            Enter(load.Plan, load.IsBeside);
            load.Progress = 1;
        }
        catch (Exception error)
        {
            load.Failure = error;
            _world.Log.Error($"[Scenes] {load.Name} could not be loaded", error);
        }
        load.IsDone = true;
    }

    private SceneLoad Load(string name, bool isBeside)
    {
        if (!_plans.TryGetValue(name, out var plan)) throw new ArgumentException($"There is no scene {name}.");
        var load = new SceneLoad(plan) { IsBeside = isBeside };
        if (Current == null && !IsLoading) load.Preparing = Prepare(plan); // the very first frame takes long enough by itself
        _waiting.Enqueue(load);
        return load;
    }

    /// <summary>The player waits for this, so it has a thread of its own and queues behind nothing.</summary>
    private static Task Prepare(ScenePlan plan) => Task.Factory.StartNew(plan.Prepare, TaskCreationOptions.LongRunning);

    private void Enter(ScenePlan plan, bool isBeside)
    {
        var container = _world.Container.Child(plan.Name);
        var root = new SceneObject(plan.Name);
        root.HangAsleep(_world.Root);
        var scene = new Scene(plan.Name, ++_lastId, root, container);
        if (isBeside) _beside.Add(scene);
        else Current = scene;
        try
        {
            container.BindExisting(scene);
            plan.Build(container, root);
            container.Build();
            root.Enter(container);
            container.Start(); // last: what starts here may count on objects that are awake
        }
        catch
        {
            End(scene);
            throw;
        }
        Loaded?.Invoke(scene);
    }

    private void Unload()
    {
        while (_beside is [.., var last]) Unload(last);
        if (Current is { } old) Unload(old);
    }

    private void Unload(Scene scene)
    {
        try { Unloading?.Invoke(scene); }
        catch (Exception error) { _world.Log.Error($"[Scenes] {scene.Name}", error); }
        End(scene);
        Unloaded?.Invoke(scene);
    }

    private void End(Scene scene)
    {
        if (!_beside.Remove(scene)) Current = null;
        try { scene.Container.Dispose(); }
        catch (Exception error) { _world.Log.Error($"[Scenes] {scene.Name}", error); }
        scene.Root.End();
        _world.Census.Forget();
        _ended.RemoveAll(static root => !root.IsAlive);
        _ended.Add(new(scene.Root));
    }
}
