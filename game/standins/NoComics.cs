/// <summary>Comics that cannot be shown; the game goes on without them.</summary>
public sealed class NoComics : IComicsService
{
    public void Initialize() { }

    public Task<ComicControllerHandle?> LoadComicAsync(ComicData comic) => Task.FromResult<ComicControllerHandle?>(null);
}
