/*
 * One rack from Handover.Delivery goes to both the wish and the taking, with the serving between
 * them, so guests ask for and get the same stock.
 */
namespace Content.Places;

/// <summary>Sells from a shelf, with somebody at the counter.</summary>
public static class Shop
{
    private const int Room = 10;

    private static readonly Vector3 Rack = new(0, 0.9f, 0.2f), Pile = new(-2, 0, 0.9f);

    public static ChainActorInteractablePlace Build(Site site, Ware ware)
    {
        var rack = Handover.Delivery(site, ware, Rack, Room);
        return Service.Build(site, queue: 3, Pile, steps => [Service.Wish(steps, site, rack, ware), Service.Serve(steps, site), .. Service.Take(steps, site, rack)]);
    }
}
