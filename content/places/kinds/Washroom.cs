using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Uses up a roll of paper for each guest, and takes a while.</summary>
public static class Washroom
{
    private const float Time = 3;

    private static readonly Vector3 Store = new(3.9f, 0.92f, 0);

    public static void Build(Site site)
    {
        var store = Handover.Delivery(site, Store);
        Service.Build(site, PlaceKind.Washroom, steps =>
        [
            Service.Wish(steps, site, store),
            steps.Add(new RemoveItemWithHolder { ItemHolder = store, ItemData = site.Ware.Kind }),
            steps.Add(new DelayInteractionBehavior { Delay = Time }),
        ]);
    }
}
