/*
 * Builds a shelf that refills itself and an output area through which carriers empty it; both work
 * on the one holder that is returned.
 */
namespace Content.Places;

/// <summary>Where things are fetched. It fills up again by itself.</summary>
public static class Source
{
    private const float RefillTime = 1;

    private static readonly Vector3 Boxes = new(0, 0.92f, 0);

    public static ItemHolder Build(SceneObject place, string id, Ware ware, Vector3 take)
    {
        var store = Shelf.Add(place, Boxes, ware);
        store.Object.Add(new ItemSpawner { ItemPrefab = ware.Template, ItemHolder = store });
        // Room is also the number of slots Shelf.Add makes; later delays range from 0.5 to 1
        // second.
        store.Object.Add(new AutoItemSpawnRandomTimer { InitialSpawnCount = ware.Room, SpawnDelayRange = new(RefillTime / 2, RefillTime) });
        Handover.Add(place, $"{id}_output", store, TransferType.Output, Area.Add(place, take, Handover.Carriers, GroundSign.Take, emblem: ware.Kind.Icon));
        return store;
    }
}
