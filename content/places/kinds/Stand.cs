using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>
/// A guest takes one of the things from the shelf, pays for it and goes on. The rider or a helper fills the shelf. What there is later as well lies
/// on a ledge before it.
/// </summary>
public static class Stand
{
    private const float ChoosingTime = 1;

    private static readonly Vector3 Counter = new(0, 0.95f, 0.3f), Ledge = new(0, 0.5f, 0.95f);

    public static ChainActorInteractablePlace Build(Site site)
    {
        var shelf = Handover.Delivery(site, Counter);
        var ledge = site.Second is { } second ? Handover.Delivery(second, Ledge, rows: 1) : null;
        return Service.Build(site, PlaceKind.Stand, steps => ledge == null
            ? [Service.Wish(steps, site, shelf), .. Service.Take(steps, site, shelf), steps.Add(new DelayInteractionBehavior { Delay = ChoosingTime })]
            : [new Choice(steps, Service.OverGuest, ChoosingTime, Offer(steps, site, shelf), Offer(steps, site.Second!, ledge)).Step]);
    }

    private static Offer Offer(SceneObject steps, Site site, ItemHolder shelf) => new(site, shelf, Service.Take(steps, site, shelf));
}
