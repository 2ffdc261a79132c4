namespace GameCore.Gameplay.Tasks;

/// <summary>A comic on the screen, read page by page.</summary>
public sealed class ComicController : Component
{
    public event Action? OnCompleted;

    public void Play() => Complete();

    private void Complete()
    {
        Object.Active = false;
        OnCompleted?.Invoke();
    }
}
