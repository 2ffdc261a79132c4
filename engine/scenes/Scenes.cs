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
    private int _lastId;

    internal Scenes(World world) => _world = world;

    public Scene? Current { get; private set; }

    public event Action<Scene>? Loaded, Unloaded;

    /// <summary>The next load has left the queue and begins.</summary>
    public event Action<SceneLoad>? Started;

    public bool IsLoading => _waiting.Count > 0;

    /// <summary>The frame stands still while a scene is prepared, so that a play takes the same frames on every machine.</summary>
    public bool IsInStep { get; set; }

    public void Know(ScenePlan plan) => _plans.Add(plan.Name, plan);

    public bool Knows(string name) => _plans.ContainsKey(name);

    public SceneLoad Load(string name)
    {
        if (!_plans.TryGetValue(name, out var plan)) throw new ArgumentException($"There is no scene {name}.");
        var load = new SceneLoad(plan);
        _waiting.Enqueue(load);
        return load;
    }

    /// <summary>Ends the scene in play, with nothing in its place.</summary>
    public void Dispose() => Unload();

    internal void Change()
    {
        if (!_waiting.TryPeek(out var load)) return;
        if (load.Preparing == null)
        {
            Started?.Invoke(load);
            load.Preparing = Task.Run(load.Plan.Prepare);
        }
        if (IsInStep) ((IAsyncResult)load.Preparing).AsyncWaitHandle.WaitOne();
        if (!load.Preparing.IsCompleted) return;
        load.Progress = SceneLoad.Ready;
        if (!load.MayEnter && !load.Preparing.IsFaulted) return;
        _waiting.Dequeue();
        try
        {
            load.Preparing.GetAwaiter().GetResult();
            Unload();
            Enter(load.Plan);
            load.Progress = 1;
        }
        catch (Exception error)
        {
            load.Failure = error;
            _world.Log.Error($"[Scenes] {load.Name} could not be loaded", error);
        }
        load.IsDone = true;
    }

    private void Enter(ScenePlan plan)
    {
        var container = _world.Container.Child(plan.Name);
        var root = new SceneObject(plan.Name);
        root.HangAsleep(_world.Root);
        Current = new Scene(plan.Name, ++_lastId, root, container);
        try
        {
            container.BindExisting(Current);
            plan.Build(container, root);
            container.Build();
            root.Enter(container);
            container.Start(); // last: what starts here may count on objects that are awake
        }
        catch
        {
            End(Current);
            throw;
        }
        Loaded?.Invoke(Current);
    }

    private void Unload()
    {
        if (Current is not { } old) return;
        End(old);
        Unloaded?.Invoke(old);
    }

    private void End(Scene scene)
    {
        Current = null;
        try { scene.Container.Dispose(); }
        catch (Exception error) { _world.Log.Error($"[Scenes] {scene.Name}", error); }
        scene.Root.End();
    }
}
