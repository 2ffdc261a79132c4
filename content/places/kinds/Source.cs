/*
 * Stocks a pick-up shelf by hanging two spawners on it: one knows template and shelf, the other
 * first fills all room, then waits 0.5 to 1 between spawns.
 */
namespace Content.Places;

/// <summary>Where things are fetched. It fills up again by itself.</summary>
public static class Source
{
    private const float RefillTime = 1;

    private static readonly Vector3 Boxes = new(0, 0.92f, 0);

    public static void Build(Site site)
    {
        var store = Handover.Pickup(site, Boxes);
        var ware = site.Product;
        store.Object.Add(new ItemSpawner { ItemPrefab = ware.Template, ItemHolder = store });
        store.Object.Add(new AutoItemSpawnRandomTimer { InitialSpawnCount = ware.Room, SpawnDelayRange = new(RefillTime / 2, RefillTime) });
    }
}
