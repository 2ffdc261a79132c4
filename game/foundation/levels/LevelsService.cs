/*
 * Takes the player from scene to scene, one change at a time, and saves the last checkpoint, the
 * spawn point and the scene he came from. Initialize has to run before LoadStartScene, as it reads
 * both saves and picks the scene to begin with. LoadScene only queues a request; one routine works
 * off the queue, and for each request Change saves, raises SceneChanged and enters the loading
 * state. While the start comic has not been shown, Initialize also hooks it to the first loaded
 * scene, and IsOpening tells whether that opening is still going on.
 */
namespace Kestrum.Modules.Levels;

internal sealed class LevelsService(
    World world,
    ISaveService saveService,
    IComicsService comicsService,
    ApplicationStateMachine applicationStateMachine,
    SceneLoader sceneLoader,
    LevelsConfiguration configuration) : ILevelsService
{
    private readonly Queue<(string Scene, string SpawnPoint)> _requests = new();
    private LevelsSaveData _saveData = new();
    private JourneySaveData _journey = new();
    /// <summary>
    /// True while WorkOffRequests runs, so LoadScene starts no second routine; the running loop
    /// picks up what was queued meanwhile.
    /// </summary>
    private bool _isChanging;

    public event Action<string>? SceneChanged;

    public string CurrentScene { get; private set; } = configuration.StartScene;

    public string CameFrom => _journey.CameFrom;

    public bool IsOpening { get; private set; }

    public string ActiveScene => world.Scenes.Current?.Name ?? "";

    public void Initialize()
    {
        _saveData = saveService.Load<LevelsSaveData>(Constants.SAVE_KEY);
        _journey = saveService.Load<JourneySaveData>(Constants.JOURNEY_KEY);
        // A saved checkpoint counts only while the configuration lists it.
        CurrentScene = configuration.CheckpointScenes.Contains(_saveData.LastCheckpointScene) ? _saveData.LastCheckpointScene : configuration.StartScene;
        IsOpening = !_saveData.IsShowedComics && configuration.StartComic != null;
        if (IsOpening) sceneLoader.OnLevelLoaded += ShowStartComic;
    }

    public void LoadStartScene() => LoadScene(CurrentScene);

    public void Restart() => LoadScene(CurrentScene);

    /// <summary>One scene after the other: a request that comes during a change waits as a whole.</summary>
    public void LoadScene(string sceneName, string playerSpawnPoint = "Default", bool loadScreen = false)
    {
        // Checked before anything is queued, so an unknown name leaves the requests as they were.
        if (!world.Scenes.Knows(sceneName)) throw new ArgumentException($"There is no scene {sceneName}.", nameof(sceneName));
        _requests.Enqueue((sceneName, playerSpawnPoint));
        if (!_isChanging) world.Routines.Start(WorkOffRequests());
    }

    private IEnumerator<Wait> WorkOffRequests()
    {
        _isChanging = true;
        try
        {
            while (_requests.TryDequeue(out var next))
            {
                Change(next.Scene, next.SpawnPoint);
                while (applicationStateMachine.CurrentState is LoadingSceneApplicationState) yield return Wait.Frame;
            }
        }
        finally { _isChanging = false; }
    }

    private void Change(string sceneName, string playerSpawnPoint)
    {
        _saveData.PlayerSpawnPoint = playerSpawnPoint;
        if (configuration.CheckpointScenes.Contains(sceneName)) _saveData.LastCheckpointScene = sceneName;
        saveService.Save(Constants.SAVE_KEY, _saveData);
        // The first load and a restart keep the old value: whoever came from A to B and restarts B
        // still came from A.
        if (ActiveScene != "" && ActiveScene != sceneName)
        {
            _journey.CameFrom = ActiveScene;
            saveService.Save(Constants.JOURNEY_KEY, _journey);
        }
        if (ActiveScene != "") IsOpening = false; // no comic outlives its scene
        CurrentScene = sceneName;
        SceneChanged?.Invoke(sceneName);
        applicationStateMachine.Enter<LoadingSceneApplicationState, string>(sceneName);
    }

    private async void ShowStartComic()
    {
        // Let go at once, or each later scene would start the comic again.
        sceneLoader.OnLevelLoaded -= ShowStartComic;
        var loading = comicsService.LoadComicAsync(configuration.StartComic!);
        // This has to come before the first await: the loader raises OnLevelLoaded and right after
        // that looks at what it must wait for.
        sceneLoader.StayCovered(loading);
        var comic = await loading;
        while (sceneLoader.LoadingState != LoadingState.FullLoaded) await world.Routines.After(Wait.Frame);
        if (comic == null || !IsOpening) // it cannot be shown, or the player has gone elsewhere
        {
            comic?.Dispose();
            IsOpening = false;
            return;
        }
        comic.OnCompleted(() =>
        {
            comic.Dispose();
            IsOpening = false;
        }).Play();
        _saveData.IsShowedComics = true; // as soon as it has begun: nobody has to see it twice
        saveService.Save(Constants.SAVE_KEY, _saveData);
    }
}
