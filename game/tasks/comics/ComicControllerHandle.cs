namespace GameCore.Gameplay.Tasks;

/// <summary>A loaded comic, as the one who asked for it knows it.</summary>
internal sealed class ComicControllerHandle(ComicController comic, UIRoot uiRoot, IGameAdvertisementService advertisementService) : IDisposable
{
    private Action? _completed;

    /// <summary>What happens when it has been read or skipped, once.</summary>
    public ComicControllerHandle OnCompleted(Action completed)
    {
        _completed = completed;
        return this;
    }

    public void Play()
    {
        comic.OnCompleted += Complete;
        advertisementService.HideBanner();
        comic.ShowImmediately();
        comic.Play();
    }

    public void Dispose()
    {
        comic.OnCompleted -= Complete;
        advertisementService.ShowBanner();
        if (!comic.IsAlive()) return;
        comic.HideImmediately();
        uiRoot.TryCloseRootElement(new(comic) { OnRemovedFromRoot = comic.Object.Destroy });
    }

    private void Complete()
    {
        var completed = _completed;
        _completed = null;
        completed?.Invoke();
    }
}
