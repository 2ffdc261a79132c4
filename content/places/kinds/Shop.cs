/*
 * Sells one delivered ware over a counter: Service runs wish, serving and taking in that order,
 * and the wish and the taking must share the same rack.
 */
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Sells from a shelf, with somebody at the counter.</summary>
public static class Shop
{
    private static readonly Vector3 Rack = new(0, 1.02f, -1.6f);

    public static void Build(Site site)
    {
        var rack = Handover.Delivery(site, Rack, rows: 1);
        Service.Build(site, PlaceKind.Shop, steps =>
        [
            Service.Wish(steps, site, rack),
            Service.Serve(steps, site),
            .. Service.Take(steps, site, rack),
        ]);
    }
}
