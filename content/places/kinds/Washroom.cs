namespace Content.Places;

/// <summary>Uses up a roll of paper for each guest, and takes a while.</summary>
public static class Washroom
{
    private const float Time = 3;

    private static readonly Vector3 Store = new(3.9f, 0.92f, 0), Pile = new(-2.1f, 0, 2.1f);

    public static void Build(Site site)
    {
        var store = Handover.Delivery(site, Store);
        Service.Build(site, queue: 3, Pile, steps =>
        [
            Service.Wish(steps, site, store),
            steps.Add(new RemoveItemWithHolder { ItemHolder = store, ItemData = site.Ware.Kind }),
            steps.Add(new DelayInteractionBehavior { Delay = Time }),
        ]);
    }
}
