namespace GameCore.Gameplay.Tasks;

/// <summary>Brings comics onto the screen when they are needed.</summary>
internal interface IComicsService
{
    void Initialize();

    /// <summary>Nothing when the comic cannot be shown; callers go on as if it had been read.</summary>
    Task<ComicControllerHandle?> LoadComicAsync(ComicData comic);
}
