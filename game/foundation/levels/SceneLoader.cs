/// <summary>Brings a scene in behind the loading screen, and tells how far it is.</summary>
public sealed class SceneLoader(World world, ISceneFader fader)
{
    private const float NearlyThere = 0.9f;
    private const float UsualTime = 0.2f;
    private const float SimulateLoadingTime = 0.25f; // what has just come into being settles unseen

    private readonly List<SceneLoad> _awaitedAdditives = [];
    private Task _awaitedWork = Task.CompletedTask;

    /// <summary>Everything is covered; the old scene is about to end.</summary>
    public event Action? OnLevelStartLoading;

    /// <summary>The new scene is there.</summary>
    public event Action? OnLevelLoaded;

    /// <summary>The loading screen has begun to open.</summary>
    public event Action? OnFullLevelLoaded;

    public LoadingState LoadingState { get; private set; }

    public string? CurrentScene { get; private set; }

    public void Initialize() => fader.Initialize();

    public IEnumerator<Wait> LoadScene(string sceneName)
    {
        LoadingState = LoadingState.Loading;
        if (world.Scenes.Current == null) fader.ShowImmediately(sceneName);
        else fader.Show(sceneName);
        while (!fader.Shown) yield return Wait.Frame;
        OnLevelStartLoading?.Invoke();

        var load = world.Scenes.Load(sceneName);
        load.MayEnter = false;
        for (var waited = 0f; load.Progress < NearlyThere && !load.IsDone; waited += world.Clock.RealDelta)
        {
            fader.UpdateProgress(NearlyThere * waited / (waited + UsualTime)); // a load tells nothing before it is ready, so this is a guess
            yield return Wait.Frame;
        }
        fader.UpdateProgress(1);
        load.MayEnter = true;
        yield return Wait.RealSeconds(SimulateLoadingTime);
        while (!load.IsDone) yield return Wait.Frame;
        if (load.Failure is { } failure)
        {
            world.Container.Find<Host>()?.Fail(new InvalidOperationException($"{sceneName} could not be built, and the game cannot go on.", failure));
            yield break;
        }

        CurrentScene = sceneName;
        LoadingState = LoadingState.Loaded;
        OnLevelLoaded?.Invoke();
        while (!_awaitedWork.IsCompleted || _awaitedAdditives.Exists(static additive => !additive.IsDone)) yield return Wait.Frame;
        _awaitedAdditives.Clear();
        fader.Hide();
        LoadingState = LoadingState.FullLoaded;
        OnFullLevelLoaded?.Invoke();
    }

    /// <summary>Brings in another scene beside the one in play. If it is awaited, a loading screen that is shown stays until it has come.</summary>
    public SceneLoad LoadSceneAdditive(string sceneName, bool isAwaited = true)
    {
        var load = world.Scenes.LoadBeside(sceneName);
        if (isAwaited) _awaitedAdditives.Add(load);
        return load;
    }

    /// <summary>The loading screen that is shown stays until this has been done as well.</summary>
    public void StayCovered(Task work) => _awaitedWork = Task.WhenAll(_awaitedWork, work);

    public void UnloadScene(string sceneName) => world.Scenes.UnloadBeside(sceneName);
}
