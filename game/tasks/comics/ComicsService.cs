/*
 * Copies a comic's template under the UI root, prepares its controller and hands it out wrapped in
 * a handle, whose Play starts it.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class ComicsService(World world, UIRoot uiRoot, IGameAdvertisementService advertisementService) : IComicsService
{
    public void Initialize() { }

    public async Task<ComicControllerHandle?> LoadComicAsync(ComicData comic)
    {
        await world.Routines.After(Wait.Frame); // it may take a moment to make
        var copy = comic.Comic.Copy(world.Container, uiRoot.Object);
        // The copy exists by now, so it is destroyed before null tells the caller that there is
        // nothing to play.
        if (copy.FindBelow<ComicController>() is not { } controller)
        {
            world.Log.Error("Failed to get Comics Controller Component");
            copy.Destroy();
            return null;
        }
        controller.Initialize();
        uiRoot.TryAddRootElement(new(controller) { OnAddedToLayer = controller.HideImmediately, OnSystemRemoveFromRoot = controller.RemoveUIFromRoot });
        return new(controller, uiRoot, advertisementService);
    }
}
