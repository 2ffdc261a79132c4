/*
 * Loads the scenario's comic, plays it, and raises OnCompleted when the comic reports its end or
 * when none could be loaded.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Done when the comic has been read or skipped, or cannot be shown.</summary>
internal sealed class PlayComicTutorialDecision(PlayComicTutorialScenario scenario, IComicsService comicsService) : ITutorialDecision
{
    private ComicControllerHandle? _comic;
    private bool _isOver;

    public event Action? OnCompleted;

    public void Initialize() { }

    public async void Play()
    {
        _comic = await comicsService.LoadComicAsync(scenario.Comic);
        // Dispose can run during the load, when there is no handle yet to release, so the late
        // comic is released here.
        if (_isOver) _comic?.Dispose();
        else if (_comic == null) OnCompleted?.Invoke();
        else _comic.OnCompleted(Complete).Play();
    }

    public void Dispose()
    {
        _isOver = true;
        _comic?.Dispose();
    }

    private void Complete()
    {
        Dispose();
        OnCompleted?.Invoke();
    }
}
